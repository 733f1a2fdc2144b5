import {api} from '@/api/table'
import {useRecord} from '@/api/useRecord'
import {Screen} from '@/ui/frame/Screen'
import {Loaded} from '@/ui/lists/Loaded'
import {BlockPage} from './BlockPage'
import {usePartnerPage} from './usePartnerPage'

/** Worn pieces made new by a partner. */
export function Sorrelby() {
  const {open} = usePartnerPage('SORRELBY')
  return (
    <Screen menu>
      <Loaded record={useRecord(api.getSorrelby)}>
        {({items = []}) => (
          <BlockPage blocks={items} buttonColor="#BEDEFF" picture={{width: 90, height: 80}} onOpen={open} />
        )}
      </Loaded>
    </Screen>
  )
}
