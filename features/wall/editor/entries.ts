import type {Id} from '@/api/route'
import {imageConstants} from '@/ui/images/imageConstants'

/** A picture of the post, uploaded or from a social account, or an item that the post names. */
export type PostEntry = {kind: 'photo' | 'social' | 'item'; id: Id; imageUrl: string}

/** An entry as the screens that offer pictures and items hand it over. */
export type Offered = {
  id?: Id
  imageUrl?: string | null
  img?: string | null
  /** The address of an upload. */
  preview?: string
  product?: {id?: Id; img?: string | null; thumbnail_url?: string | null}
}

const entryOf = (kind: PostEntry['kind'], {product, ...offered}: Offered): PostEntry => ({
  kind,
  id: product?.id ?? offered.id ?? '',
  imageUrl:
    product?.img ||
    offered.preview ||
    product?.thumbnail_url ||
    offered.imageUrl ||
    offered.img ||
    imageConstants.noPicture,
})

export const isSame = (one: PostEntry, other: PostEntry) => one.kind === other.kind && one.id === other.id

/** Adds what isn't there yet. */
export const withOffered = (entries: readonly PostEntry[], kind: PostEntry['kind'], offered?: readonly Offered[]) =>
  (offered ?? [])
    .map(one => entryOf(kind, one))
    .reduce((all, one) => (all.some(other => isSame(one, other)) ? all : [...all, one]), entries)

type Shared = {type?: string; id?: Id}

/** What the server is told of a post besides its text: its pictures in their order, and what it names or shares. */
export const contentOf = (entries: readonly PostEntry[], {type, id}: Shared = {}) => {
  const of = (kind: PostEntry['kind']) => entries.filter(entry => entry.kind === kind)
  return {
    images: [...of('photo').map(photo => photo.id), ...of('social').map(({imageUrl}) => imageUrl)],
    targets: type && id ? [{type, id}] : of('item').map(item => ({type: 'items', id: item.id})),
  }
}
