export type PreferenceRow = 'product' | 'color' | 'brand'

export type PreferencePopupProps = {
  kind: 'more' | 'less'
  rows: PreferenceRow[]
  onChoose: (row: PreferenceRow) => void
  onClose: () => void
}

export function PreferencePopup(_props: PreferencePopupProps) {
  return null
}
