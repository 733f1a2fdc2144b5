import {View} from 'react-native'

import type {Brand} from '@/api/records/startup'
import {Button} from '@/ui/forms/Button'
import {Row} from '@/ui/forms/Row'
import {Tick} from '@/ui/forms/Tick'
import {Image} from '@/ui/images/Image'
import {imageConstants} from '@/ui/images/imageConstants'
import {colors} from '@/ui/theme/colors'
import {themed} from '@/ui/theme/themed'

type Props = {
  brand: Brand
  /** Undefined where one brand is chosen, not several. */
  isTicked?: boolean
  onPress: () => void
  /** Opens the brand's own site. */
  onVisit: (url: string) => void
}

const useStyles = themed(theme => ({
  // The line reaches above the button, too.
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: -1,
    borderTopWidth: 1,
    borderTopColor: theme.borderBottomColor,
  },
  brand: {flex: 1, marginTop: 0, borderTopWidth: 0},
  logo: {
    width: 50,
    height: 50,
    borderRadius: 25,
    borderWidth: 1,
    borderColor: theme.borderBottomColor,
    backgroundColor: colors.white,
  },
}))

/** A brand in a list to choose from. */
export function BrandItem({brand: {name, logo, url}, isTicked, onPress, onVisit}: Props) {
  const styles = useStyles()
  const isChoice = isTicked !== undefined
  return (
    <View style={styles.row}>
      <Row
        name={name}
        icon={<Image source={logo ?? imageConstants.noPicture} style={styles.logo} contentFit="contain" alt="" />}
        role={isChoice ? 'checkbox' : 'button'}
        aria-checked={isTicked}
        style={styles.brand}
        onPress={onPress}
      >
        {isChoice && <Tick isOn={isTicked} />}
      </Row>
      {!!url && !isChoice && (
        <Button kind="smallSecond" title="Go To Site" aria-label={`Go To Site, ${name}`} onPress={() => onVisit(url)} />
      )}
    </View>
  )
}
