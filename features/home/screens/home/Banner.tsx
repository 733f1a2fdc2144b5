import {Image} from 'expo-image'
import {useState} from 'react'

import {radius, space, themed} from '@/ui/theme/themed'
import {Touchable} from '@/ui/Touchable'

const useStyles = themed(theme => ({
  card: {
    marginHorizontal: space.page,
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
    <Touchable style={styles.card} aria-label={label.replaceAll('_', ' ')} onPress={onPress}>
      <Image
        source={img}
        style={{width: '100%', aspectRatio}}
        onLoad={({source: {width, height}}) => {
          if (width && height) setAspectRatio(width / height)
        }}
        alt=""
      />
    </Touchable>
  )
}
