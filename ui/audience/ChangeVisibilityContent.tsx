import {StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native'

import type {Visibility} from '@/api/records/common'
import {RadioRow} from '../forms/RadioRow'
import {useTranslate} from '../i18n/useTranslate'
import {GlobeIcon} from '../icons/GlobeIcon'
import {LockIcon} from '../icons/LockIcon'
import {space} from '../theme/themed'
import {audienceTexts} from './audiences'

type Props = {
  /** The host saves it. */
  handleSetProductVisibility: (visibility: Visibility) => void
  /** What was chosen since the host opened; wins over the stored audience. */
  visibilityChangedName?: Visibility | ''
  productVisibility?: Visibility
  customRowStyles?: StyleProp<ViewStyle>
}

const styles = StyleSheet.create({rows: {paddingHorizontal: space.l}})

const choices = [
  {value: 'EVERYBODY', name: 'Public', Icon: GlobeIcon},
  {value: 'PRIVATE', name: 'Private', Icon: LockIcon},
] as const

/** Lets the user choose who may see a thing. */
export function ChangeVisibilityContent({handleSetProductVisibility, customRowStyles, ...shown}: Props) {
  const translate = useTranslate()
  const current = shown.visibilityChangedName || shown.productVisibility
  return (
    <View role="radiogroup" aria-label={translate('Audience')} style={styles.rows}>
      {choices.map(({value, name, Icon}) => (
        <RadioRow
          key={value}
          title={name}
          about={audienceTexts[value]}
          icon={<Icon size={20} />}
          isChosen={current === value}
          style={customRowStyles}
          onPress={() => handleSetProductVisibility(value)}
        />
      ))}
    </View>
  )
}
