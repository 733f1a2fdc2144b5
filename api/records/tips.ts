/** A short explanation that the server hands out by name. */
export type Tip = {
  name: string
  title?: string
  description?: string
  /** Plays full screen instead of the tip's card. */
  video_url?: string | null
  styles?: {position?: 'top' | 'center' | 'bottom'; exitColor?: string; show_footer?: boolean}
}
