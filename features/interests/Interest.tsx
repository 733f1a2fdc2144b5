export type InterestProps = {
  isSelectedBrands?: boolean
}

export function Interest(_props: InterestProps) {
  return null
}
