import {useState} from 'react'
import {View} from 'react-native'

import type {Amount} from '@/api/records/common'
import {useAppSelector} from '@/store'
import {MenuRow} from '@/ui/forms/MenuRow'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {Text} from '@/ui/Text'
import {space} from '@/ui/theme/themed'
import {ActionTile} from './ActionTile'
import {tapTile} from './tapTile'

type Props = {
  /** Which tiles are on. */
  checked: Record<string, boolean>
  onChange: (name: string, isOn: boolean) => void
  /** All tiles show until somebody folds them. */
  isUnfolded: boolean
}

const isFree = (price?: Amount) => price !== undefined && Number(price) === 0

/** The actions that saving can start with the item: the chosen ones, and all others. */
export function ActionTilesList({checked, onChange, isUnfolded}: Props) {
  const translate = useTranslate()
  const tiles = useAppSelector(state => state.appConfig.wardrobeStatuses)
  const [marked, setMarked] = useState<readonly string[]>([])
  const [wanted, setIsOpen] = useState<boolean>()
  const isOpen = wanted ?? isUnfolded
  const chosen = tiles.filter(({name, delivery}) => checked[name] && (name !== 'Donate' || isFree(delivery?.price)))
  const others = tiles.filter(({name}) => !checked[name] && name !== 'Add to wardrobe')

  const press = (name: string) => {
    const tap = {name, isOn: !checked[name]}
    const next = tapTile(
      tiles.map(tile => tile.name),
      marked,
      tap,
    )
    setMarked(next.marked)
    for (const change of next.changes) onChange(change.name, change.isOn)
  }

  return (
    <View style={{gap: space.l}}>
      {!!others.length && <MenuRow title="More Actions" isOpen={isOpen} onPress={() => setIsOpen(!isOpen)} />}
      {isOpen && (
        <View>
          {others.map(tile => (
            <ActionTile key={tile.name} tile={tile} isActive={false} onPress={() => press(tile.name)} />
          ))}
        </View>
      )}
      {!!chosen.length && <Text type="heading">{translate('Selected Actions')}</Text>}
      {!!chosen.length && (
        <View>
          {chosen.map(tile => (
            <ActionTile key={tile.name} tile={tile} isActive onPress={() => press(tile.name)} />
          ))}
        </View>
      )}
    </View>
  )
}
