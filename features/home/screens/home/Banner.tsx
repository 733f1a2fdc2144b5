import {FitWidthImage} from '@/ui/images/FitWidthImage'
import {radius, space, themed} from '@/ui/theme/themed'
import {Touchable} from '@/ui/Touchable'

const useStyles = themed(theme => ({
  card: {
    marginHorizontal: space.page,
    borderRadius: radius.sheet,
    overflow: 'hidden',
    backgroundColor: theme.themeGrayBackgroundColor,
  },
  // A narrow one loses its right end: the words stand on the left.
  picture: {minHeight: 160},
}))

/** A picture across the page. It says in itself where it leads. */
export function Banner({img, label, onPress}: {img: string; label: string; onPress: () => void}) {
  const styles = useStyles()
  return (
    <Touchable style={styles.card} aria-label={label.replaceAll('_', ' ')} onPress={onPress}>
      <FitWidthImage source={img} ratio={350 / 160} contentPosition="left" style={styles.picture} />
    </Touchable>
  )
}
