import {Text} from 'react-native'

/** Stands in for the provider's field, which browsers lack. */
export const CardField = (_props: {publishableKey: string; onComplete: () => void}) => (
  <Text>This trial asks for no card.</Text>
)
