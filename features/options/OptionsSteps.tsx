import type {OptionListProps} from './SelectOption'

export type OptionsStepsProps = OptionListProps & {
  /** The name of the list that is open, or an empty text. */
  openOptionsSelectName: string
  onOpen: () => void
  clickEnabled?: boolean
  selectedValueText?: string
  errorText?: string
  showOptionsStepsErrors?: boolean
}

/** A row that shows what is chosen, and opens the list to choose from. */
export function OptionsSteps(_props: OptionsStepsProps) {
  return null
}
