export function DonateFilterList() {
  return null
}
