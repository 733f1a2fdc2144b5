import type {DiscoverUser} from '@/api/records/people'

export type FoundProduct = NonNullable<DiscoverUser['items']>[number]

const spoken = (feature: string) => feature.toLowerCase().replace('resell', 'buy').replace('&', '|').toUpperCase()

/** What stands on the picture of a found thing. Of a shop's it is the server's own label, in its own colour. */
export const badgeOf = ({type, bought, feature, feature_color}: FoundProduct) => {
  if (type === 'ITEM' && (bought || feature))
    return {text: bought ? 'SOLD' : spoken(feature ?? ''), isLabel: false, color: undefined}
  if (type === 'FEED_ITEM' && feature)
    return {text: bought ? 'SOLD' : feature, isLabel: true, color: feature_color ?? undefined}
  return undefined
}
