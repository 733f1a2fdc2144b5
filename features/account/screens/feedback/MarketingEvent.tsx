import {format} from 'date-fns/format'
import {parseISO} from 'date-fns/parseISO'
import {StyleSheet} from 'react-native'

import {api} from '@/api/table'
import {useServer} from '@/api/useServer'
import {today} from '@/lib/dates'
import {DateField} from '@/ui/forms/DateField'
import {TextCustomInput} from '@/ui/forms/text/TextCustomInput'
import {useAskToLeave} from '@/ui/forms/useAskToLeave'
import {useForm} from '@/ui/forms/useForm'
import {Screen} from '@/ui/frame/Screen'
import {FormScroll} from '../../parts/FormScroll'
import {SaveButton} from '../../parts/SaveButton'

const styles = StyleSheet.create({text: {minHeight: 140}})

/** Tells those who plan marketing of an event. */
export function MarketingEvent() {
  const {send, isBusy} = useServer()
  const [{inputs, isValid}, input] = useForm({
    text: {value: '', isValid: false},
    date: {value: today(), isValid: true},
  })
  const {text, date} = inputs
  useAskToLeave(!!text.value.trim(), isBusy)
  const shown = format(parseISO(date.value), 'dd-MM-yyyy')

  const saveHandler = async () => {
    const answer = await send('POST', api.feedbacks, {
      body: {marketing: 1, description: text.value, occurrence_date: shown},
      success: 'Event was successfully created.',
    })
    if (answer.ok) input('text', '', false)
  }
  return (
    <Screen title="Add Marketing Event">
      <FormScroll>
        <DateField
          label="Date"
          ignoreLabel
          errorCode="occurrence_date"
          value={date.value}
          shown={shown}
          onChange={value => input('date', value, true)}
        />
        <TextCustomInput
          multiline
          placeholder="Add event description text"
          ignoreLabel
          errorCode="description"
          disabled={isBusy}
          value={text.value}
          onChangeText={value => input('text', value, !!value)}
          customStyles={styles.text}
        />
        <SaveButton isPage title="Submit" isBusy={isBusy} disabled={!isValid} onPress={() => void saveHandler()} />
      </FormScroll>
    </Screen>
  )
}
