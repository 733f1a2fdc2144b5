import {useState} from 'react'
import {StyleSheet, View} from 'react-native'

import {inWords} from '@/lib/inWords'
import {IconButton} from '@/ui/forms/IconButton'
import {Radio} from '@/ui/forms/Radio'
import {Row} from '@/ui/forms/Row'
import {Tick} from '@/ui/forms/Tick'
import {ChevronDownIcon} from '@/ui/icons/ChevronDownIcon'
import {ChevronRightIcon} from '@/ui/icons/ChevronRightIcon'
import {ChevronUpIcon} from '@/ui/icons/ChevronUpIcon'
import {Image} from '@/ui/images/Image'
import {radius} from '@/ui/theme/themed'
import type {Option} from './SelectOption'

type Props = {
  option: Option
  isChosen: boolean
  /** The row leads to the options below it. */
  leadsOn?: boolean
  isFilter?: boolean
  showLogo?: boolean
  onPress: () => void
}

const styles = StyleSheet.create({
  logo: {width: 40, height: 40, borderRadius: radius.field},
  sample: {width: 25, height: 25, borderRadius: radius.field, borderWidth: 1, borderColor: 'rgba(128,128,128,0.4)'},
  picture: {width: 15, height: 15},
  more: {alignSelf: 'center', marginTop: -8},
})

const longest = 120

/** What an option is called in its list. */
export const labelOf = ({value, code, name, print}: Option) => inWords(value ?? '') || code || name || print || ''

const Sample = ({img, rgb}: Option) =>
  img ? (
    <Image style={styles.picture} source={img} alt="" />
  ) : rgb ? (
    <View style={[styles.sample, {backgroundColor: `rgb(${rgb.join(',')})`}]} />
  ) : null

/** One option of a list. */
export function OptionRow({option, isChosen, leadsOn, isFilter, showLogo, onPress}: Props) {
  const {description, logo} = option
  const [isOpen, setIsOpen] = useState(false)
  const isLong = !!description && description.length > longest
  const about = isLong && !isOpen ? `${description.slice(0, longest)}...` : (description ?? undefined)
  const mark = leadsOn ? {} : ({role: isFilter ? 'checkbox' : 'radio', 'aria-checked': isChosen} as const)
  const Arrow = isOpen ? ChevronUpIcon : ChevronDownIcon
  return (
    <View>
      <Row
        name={labelOf(option)}
        about={about}
        icon={showLogo && !!logo && <Image style={styles.logo} source={logo} contentFit="contain" alt="" />}
        {...mark}
        onPress={onPress}
      >
        <Sample {...option} />
        {leadsOn ? <ChevronRightIcon size={18} /> : isFilter ? <Tick isOn={isChosen} /> : <Radio isChosen={isChosen} />}
      </Row>
      {isLong && (
        <IconButton
          label={isOpen ? 'Show less' : 'Show more'}
          of={labelOf(option)}
          style={styles.more}
          onPress={() => setIsOpen(!isOpen)}
        >
          <Arrow size={18} />
        </IconButton>
      )}
    </View>
  )
}
