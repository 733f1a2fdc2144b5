/** A parameter as people wrote it. Links hand it over as it stands in their address. */
export const textFromLink = (text?: string) => {
  if (!text) return undefined
  try {
    return decodeURIComponent(text)
  } catch {
    return text
  }
}
