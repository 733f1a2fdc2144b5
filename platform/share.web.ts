export const shareLink = async (url: string, title: string) => {
  // Missing on most desktops, and wherever the page isn't served securely.
  if (!('share' in navigator)) return false
  await navigator.share({url, title}).catch(console.log)
  return true
}
