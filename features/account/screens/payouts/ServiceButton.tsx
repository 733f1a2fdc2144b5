import {StyleSheet} from 'react-native'

import {VeskButton} from '@/ui/forms/VeskButton'
import {typeStyles} from '@/ui/theme/fonts'

const styles = StyleSheet.create({
  stripe: {width: 200, alignSelf: 'center', backgroundColor: '#635bff'},
  paypal: {width: 250, alignSelf: 'center', backgroundColor: '#0079C1'},
})

type Props = {service: keyof typeof styles; title: string; isBusy: boolean; onPress: () => void}

/** Leads to an outside service, in its own colour. */
export function ServiceButton({service, title, isBusy, onPress}: Props) {
  return (
    <VeskButton
      title={title}
      isLoading={isBusy}
      customStyles={styles[service]}
      customLabelStyles={typeStyles.name}
      onPress={onPress}
    />
  )
}
