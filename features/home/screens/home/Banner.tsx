import {Image} from 'expo-image'
import {useState} from 'react'
import {Pressable} from 'react-native'

import {radius, themed} from '@/ui/theme/themed'

const useStyles = themed(theme => ({
  card: {
    marginHorizontal: 20,
    minHeight: 160,
    borderRadius: radius.sheet,
    overflow: 'hidden',
    backgroundColor: theme.themeGrayBackgroundColor,
  },
}))

/** A picture across the page. It says in itself where it leads. */
export function Banner({img, label, onPress}: {img: string; label: string; onPress: () => void}) {
  const styles = useStyles()
  const [aspectRatio, setAspectRatio] = useState(350 / 160)
  return (
    <Pressable
      style={({pressed}) => [styles.card, pressed && {opacity: 0.85}]}
      accessibilityRole="button"
      accessibilityLabel={label.replaceAll('_', ' ')}
      onPress={onPress}
    >
      <Image
        source={img}
        style={{width: '100%', aspectRatio}}
        onLoad={({source: {width, height}}) => {
          if (width && height) setAspectRatio(width / height)
        }}
      />
    </Pressable>
  )
}
