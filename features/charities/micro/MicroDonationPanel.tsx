import {useState} from 'react'
import {StyleSheet, View} from 'react-native'

import type {Id} from '@/api/route'
import {Button} from '@/ui/forms/Button'
import {Chip} from '@/ui/forms/Chip'
import {FieldError} from '@/ui/forms/FieldError'
import {IconButton} from '@/ui/forms/IconButton'
import {TextCustomInput} from '@/ui/forms/text/TextCustomInput'
import {VeskButton} from '@/ui/forms/VeskButton'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {BackIcon} from '@/ui/icons/BackIcon'
import {Logo} from '@/ui/images/Logo'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {space} from '@/ui/theme/themed'
import {giftSum} from './giftSum'
import {MicroDonationCharityList} from './MicroDonationCharityList'
import {useMicroDonation, type Gift, type Recipient} from './useMicroDonation'

const styles = StyleSheet.create({
  panel: {gap: space.l},
  head: {flexDirection: 'row', alignItems: 'center', gap: 12},
  back: {marginLeft: -10},
  name: {flex: 1},
  sums: {flexDirection: 'row', gap: space.m},
})
const sums = ['2', '5', '10']

type Props = {
  /** Who receives the gift. Without it the giver is asked, and chooses a charity. */
  id?: Id
  companyName?: string
  logo?: string | null
  type?: Gift['type']
  /** Leads back to the other ways of giving. */
  handleGoBack?: () => void
  microDonationSuccessCallback?: () => void
}

/** Where one gives a small amount of money. */
export function MicroDonationPanel({id, companyName = '', logo, type = 'charities', handleGoBack, ...props}: Props) {
  const translate = useTranslate()
  const {payByCard, payOnPage, isBusy} = useMicroDonation(props.microDonationSuccessCallback)
  const [chosen, setChosen] = useState<Recipient>()
  const [isChoosing, setIsChoosing] = useState(false)
  const [sum, setSum] = useState('')
  const [typed, setTyped] = useState('')
  const [isMissing, setIsMissing] = useState(false)
  const to = id ? {id, name: companyName, logo} : chosen

  const give = (pay: (gift: Gift) => void) => {
    if (!to) return setIsChoosing(true)
    const value = giftSum(typed || sum)
    setIsMissing(!value)
    if (value) pay({to, type, value})
  }

  return (
    <View style={styles.panel}>
      {(!!handleGoBack || !!to) && (
        <View style={styles.head}>
          {handleGoBack && (
            <IconButton label="Back" style={styles.back} onPress={handleGoBack}>
              <BackIcon color={colors.accent} />
            </IconButton>
          )}
          {to && (
            <>
              <Logo url={to.logo} side={54} />
              <Text type="heading" style={styles.name} numberOfLines={2}>
                {to.name}
              </Text>
            </>
          )}
          {!id && to && <Button kind="quiet" title="Change" onPress={() => setIsChoosing(true)} />}
        </View>
      )}
      <Text type="name">{translate('Choose an amount')}</Text>
      <View role="radiogroup" aria-label={translate('Choose an amount')} style={styles.sums}>
        {sums.map(one => (
          <Chip
            key={one}
            name={`£${one}`}
            isRadio
            isChosen={!typed && sum === one}
            onPress={() => {
              setSum(one)
              setTyped('')
              setIsMissing(false)
            }}
          />
        ))}
      </View>
      <TextCustomInput
        placeholder="Other amount"
        inputMode="decimal"
        errorCode="value"
        value={typed}
        onChangeText={text => {
          setTyped(text)
          setIsMissing(false)
        }}
        customErr={<FieldError text={isMissing ? translate('Please enter an amount') : undefined} />}
      />
      <VeskButton fill title="Donate by Card" disabled={isBusy} onPress={() => give(payByCard)} />
      <Button title="Other Payment Methods" disabled={isBusy} onPress={() => give(payOnPage)} />
      {isChoosing && (
        <MicroDonationCharityList
          handleGoBack={() => setIsChoosing(false)}
          handleCharitySubmit={({id: charityId, company_name, name, username, logo: picture}) => {
            setChosen({id: charityId, name: company_name || name || username || '', logo: picture})
            setIsChoosing(false)
          }}
        />
      )}
    </View>
  )
}
