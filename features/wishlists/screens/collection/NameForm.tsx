import {StyleSheet, View} from 'react-native'

import {useIsStillHere} from '@/ui/navigate'
import {space} from '@/ui/theme/themed'
import {CreateNewBoard} from '../../CreateNewBoard'

// The form has the margin of a card.
const styles = StyleSheet.create({sheet: {paddingHorizontal: space.page - space.l}})

type Props = {
  name: string
  /** Tells whether it is done. */
  onSave: (name: string) => Promise<boolean>
  onClose: () => void
}

/** Renames a wishlist. */
export function NameForm({name, onSave, onClose}: Props) {
  const isStillHere = useIsStillHere()
  const save = async (next: string) => {
    if ((await onSave(next)) && isStillHere()) onClose()
  }
  return (
    <View style={styles.sheet}>
      <CreateNewBoard
        selectedBoardName={name}
        placeholder="Wishlist Name"
        buttonText="Save"
        handleCreateNewBoard={save}
      />
    </View>
  )
}
