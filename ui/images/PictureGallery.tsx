export type PictureGalleryProps = {
  /** Addresses. */
  pictures: string[]
  firstIndex?: number
  onClose: () => void
}

export function PictureGallery(_props: PictureGalleryProps) {
  return null
}
