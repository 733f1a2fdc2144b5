import type {ShareEnd} from './share'

export const shareLink = async (url: string, title: string): Promise<ShareEnd> => {
  // Missing on most desktops, and wherever the page isn't served securely.
  if (!('share' in navigator)) return 'missing'
  return navigator.share({url, title}).then(
    () => 'shared' as const,
    () => 'cancelled' as const,
  )
}
