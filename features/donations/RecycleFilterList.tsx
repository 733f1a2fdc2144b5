export function RecycleFilterList() {
  return null
}
