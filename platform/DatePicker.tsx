import DateTimePicker, {DateTimePickerAndroid} from '@react-native-community/datetimepicker'
import {formatISO} from 'date-fns/formatISO'
import {parseISO} from 'date-fns/parseISO'
import {useState, type ReactNode} from 'react'
import {Platform, Pressable, View} from 'react-native'

export type DatePickerProps = {
  /** Dates are texts such as "2000-01-31"; an empty one starts at today. */
  value: string
  onChange: (value: string) => void
  min: string
  max?: string
  label: string
  disabled?: boolean
  isDark?: boolean
  children: ReactNode
}

/** Whatever it holds opens the system's choice of a date when pressed. */
export function DatePicker({value, onChange, min, max, label, disabled, isDark, children}: DatePickerProps) {
  const [isOpen, setOpen] = useState(false)
  const [today] = useState(() => new Date())
  const settings = {
    value: value ? parseISO(value) : today,
    minimumDate: parseISO(min),
    maximumDate: max ? parseISO(max) : undefined,
    onChange: ({type}: {type: string}, date?: Date) => {
      if (type === 'set' && date) onChange(formatISO(date, {representation: 'date'}))
    },
  }
  const open = () =>
    Platform.OS === 'android' ? DateTimePickerAndroid.open({...settings, mode: 'date'}) : setOpen(!isOpen)

  return (
    <View>
      <Pressable role="button" aria-label={label} accessibilityValue={{text: value}} disabled={disabled} onPress={open}>
        {children}
      </Pressable>
      {isOpen && (
        <DateTimePicker {...settings} mode="date" display="spinner" themeVariant={isDark ? 'dark' : 'light'} />
      )}
    </View>
  )
}
