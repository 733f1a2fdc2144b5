import {api} from '@/api/table'
import {useRecord} from '@/api/useRecord'
import {Screen} from '@/ui/frame/Screen'
import {Loaded} from '@/ui/lists/Loaded'
import {BlockPage} from './BlockPage'
import {usePartnerPage} from './usePartnerPage'

/** Repairs and care by a partner. */
export function Tidlow() {
  const {openAgain} = usePartnerPage('TIDLOW')
  return (
    <Screen menu>
      <Loaded record={useRecord(api.getTidlow)}>
        {({items = []}) => (
          <BlockPage blocks={items} buttonColor="#FFF84C" picture={{width: 80, height: 90}} onOpen={openAgain} />
        )}
      </Loaded>
    </Screen>
  )
}
