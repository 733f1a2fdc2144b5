import {useState} from 'react'
import {ScrollView, View} from 'react-native'

import type {Id} from '@/api/route'
import {useAppSelector} from '@/store'
import {MenuRow} from '@/ui/forms/MenuRow'
import {VeskButton} from '@/ui/forms/VeskButton'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {BottomSheet} from '@/ui/overlay/BottomSheet'
import {Text} from '@/ui/Text'
import {space, themed} from '@/ui/theme/themed'
import {Touchable} from '@/ui/Touchable'
import {Image} from '@/ui/images/Image'

type Props = {
  chosen: Id
  onChoose: (id: Id) => void
  /** The sheet was closed by its own button. */
  onConfirmed: () => void
}

const useStyles = themed(theme => ({
  sheet: {paddingTop: space.m, paddingBottom: space.xl, gap: space.l},
  title: {textAlign: 'center'},
  cells: {flexGrow: 1, justifyContent: 'center'},
  cell: {alignItems: 'center', gap: space.m, width: 130, paddingHorizontal: space.m},
  divided: {borderLeftWidth: 2, borderLeftColor: theme.borderBottomColor},
  logo: {width: 90, height: 90, borderRadius: 45, borderWidth: 5, borderColor: 'transparent'},
  chosen: {borderColor: '#87E09B'},
  name: {textAlign: 'center'},
}))

/** Where the profile lives, where the server lets people choose that. */
export function RegionRow({chosen, onChoose, onConfirmed}: Props) {
  const styles = useStyles()
  const translate = useTranslate()
  const {items, show} = useAppSelector(({regions}) => regions)
  const [isOpen, setIsOpen] = useState(false)
  if (!show) return null

  const confirm = () => {
    onConfirmed()
    setIsOpen(false)
  }
  return (
    <>
      <MenuRow title="Region" about={items.find(({id}) => id === chosen)?.name} onPress={() => setIsOpen(true)} />
      <BottomSheet label="Region" isOpen={isOpen} onClose={() => setIsOpen(false)}>
        <View style={styles.sheet}>
          <Text type="heading" style={styles.title}>
            {translate('Region')}
          </Text>
          <ScrollView
            horizontal
            role="radiogroup"
            aria-label={translate('Region')}
            showsHorizontalScrollIndicator={false}
            contentContainerStyle={styles.cells}
          >
            {items.map(({id, name, logo}, at) => (
              <Touchable
                key={id}
                style={[styles.cell, at > 0 && styles.divided]}
                role="radio"
                aria-checked={id === chosen}
                onPress={() => onChoose(id)}
              >
                <Image source={logo} style={[styles.logo, id === chosen && styles.chosen]} alt="" />
                <Text type="row" tone={id === chosen ? 'main' : 'secondary'} style={styles.name}>
                  {name}
                </Text>
              </Touchable>
            ))}
          </ScrollView>
          <VeskButton title="Confirm" onPress={confirm} />
        </View>
      </BottomSheet>
    </>
  )
}
