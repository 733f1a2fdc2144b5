export function MarketplaceSkeleton() {
  return null
}
