import {StyleSheet, View} from 'react-native'

const styles = StyleSheet.create({
  dot: {
    width: 18,
    height: 18,
    borderRadius: 9,
    borderWidth: 3,
    borderColor: '#fff',
    backgroundColor: '#2F6FDE',
    boxShadow: '0 0 0 1px rgba(0,0,0,0.2)',
  },
})

/** Where the user is, on a map. */
export const OwnPlace = () => <View style={styles.dot} aria-hidden />
