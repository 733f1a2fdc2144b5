import {MenuRow} from '@/ui/forms/MenuRow'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {Text} from '@/ui/Text'
import {SelectOption, type OptionListProps} from './SelectOption'

export type OptionsStepsProps = OptionListProps & {
  /** The name of the list that is open, or an empty text. */
  openOptionsSelectName: string
  onOpen: () => void
  clickEnabled?: boolean
  /** What is chosen, as people read it; several with commas between them. */
  selectedValueText?: string
  errorText?: string
  showOptionsStepsErrors?: boolean
}

/** A row that shows what is chosen, and opens the list to choose from. */
export function OptionsSteps({openOptionsSelectName, onOpen, clickEnabled = true, ...props}: OptionsStepsProps) {
  const {selectedValueText, errorText, showOptionsStepsErrors, ...list} = props
  const {name, title, selectedValue} = list
  const translate = useTranslate()
  const parts = selectedValueText ? selectedValueText.split(',').map(part => part.trim()) : undefined
  return (
    <>
      <MenuRow
        title={title}
        isBold={!!parts}
        about={parts?.join(name === 'category' ? '\n' : ', ')}
        disabled={!clickEnabled}
        onPress={onOpen}
      >
        {showOptionsStepsErrors && !!errorText && (
          <Text type="note" tone="danger">
            {translate(errorText)}
          </Text>
        )}
        {!selectedValueText && !!selectedValue && (
          <Text type="note">{typeof selectedValue === 'object' ? selectedValue.join(', ') : selectedValue}</Text>
        )}
      </MenuRow>
      {openOptionsSelectName === name && <SelectOption {...list} />}
    </>
  )
}
