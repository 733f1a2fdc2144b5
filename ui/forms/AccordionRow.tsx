export type AccordionRowProps = {
  label: string
  onClick: () => void
}

export function AccordionRow(_props: AccordionRowProps) {
  return null
}
