import {radius, space, themed} from './theme/themed'
import {Touchable, type TouchableProps} from './Touchable'

const useStyles = themed(theme => ({
  card: {
    gap: space.m,
    padding: space.l,
    borderWidth: 1,
    borderColor: theme.borderBottomColor,
    borderRadius: radius.card,
    backgroundColor: theme.homeGrayBackground,
  },
}))

/** A box that stands by itself on a page, one record or one question. With `onPress` all of it can be pressed. */
export const Card = ({style, ...touchable}: TouchableProps) => (
  <Touchable style={[useStyles().card, style]} {...touchable} />
)
