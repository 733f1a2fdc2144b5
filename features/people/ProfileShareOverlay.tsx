export type ProfileShareOverlayProps = {
  username?: string
  profileImg?: string | null
  handleCancel: () => void
}

export function ProfileShareOverlay(_props: ProfileShareOverlayProps) {
  return null
}
