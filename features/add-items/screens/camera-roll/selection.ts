import type {LibraryAsset} from '@/platform/library'

const most = 5

/** What is selected after a tap on an asset, in the order of the taps. */
export const withTap = (selection: readonly LibraryAsset[], asset: LibraryAsset): readonly LibraryAsset[] => {
  const others = selection.filter(({node}) => node.id !== asset.node.id)
  if (others.length < selection.length) return others
  return selection.length < most ? [...selection, asset] : selection
}
