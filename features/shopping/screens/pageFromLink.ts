/** The address of a page that a link opens. Some senders encode it whole, and it then has no colon or slash left. */
export const pageFromLink = (url: string) => {
  try {
    return /[:/]/.test(url) ? url : decodeURIComponent(url)
  } catch {
    return url
  }
}
