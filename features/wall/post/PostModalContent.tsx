import {useState} from 'react'
import {View} from 'react-native'

import type {Visibility} from '@/api/records/common'
import {ChangeVisibilityContent} from '@/ui/audience/ChangeVisibilityContent'
import {CloseIcon} from '@/ui/icons/CloseIcon'
import {ActionRow} from '@/ui/overlay/ActionRow'
import {useConfirm} from '@/ui/overlay/useConfirm'
import {OlderCustomTabView} from '@/ui/tabs/OlderCustomTabView'
import {colors} from '@/ui/theme/colors'
import {space} from '@/ui/theme/themed'

type Props = {
  visibility?: Visibility
  /** Tells whether the post is gone. */
  handleRemovePost?: () => Promise<boolean>
  handleChangeVisibility: (visibility: Visibility) => void
}

const routes = [
  {key: 'vesk', title: 'VESK'},
  {key: 'audience', title: 'Audience'},
]

/** What a member can do with a post of their own. */
export function PostModalContent({visibility, handleRemovePost, handleChangeVisibility}: Props) {
  const [index, setIndex] = useState(0)
  const confirm = useConfirm()
  const remove = handleRemovePost && (
    <ActionRow
      title="Delete"
      isDanger
      icon={<CloseIcon size={15} />}
      onPress={() => confirm('Are you sure?', 'Delete', handleRemovePost)}
    />
  )
  return (
    <View style={{height: 160, paddingTop: 10}}>
      <OlderCustomTabView
        routes={routes}
        index={index}
        setIndex={setIndex}
        labelActiveColor={colors.white}
        tabBarCustomStyles={{marginBottom: space.m}}
        renderScene={({key}) =>
          key === 'audience' ? (
            <ChangeVisibilityContent
              productVisibility={visibility}
              handleSetProductVisibility={handleChangeVisibility}
            />
          ) : (
            remove
          )
        }
      />
    </View>
  )
}
