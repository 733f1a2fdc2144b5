import type {Styling} from '@/api/records/stylings'

/** Outfits and boards come in one list; an outfit has a picture of its own. */
export const isOutfit = ({image_id, data}: Styling) => !!image_id || !!data?.length
