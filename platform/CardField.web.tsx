import {StyleSheet, Text} from 'react-native'

const styles = StyleSheet.create({field: {padding: 16, color: '#000', backgroundColor: '#fff'}})

/** Stands in for the provider's field, which browsers lack. */
export const CardField = (_props: {publishableKey: string; onComplete: () => void}) => (
  <Text style={styles.field}>This trial asks for no card.</Text>
)
