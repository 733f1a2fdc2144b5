const letters: Record<string, string> = {amp: '&', lt: '<', gt: '>', quot: '"', '#39': "'"}

/** The words of a text that the server sends as HTML. */
export const withoutMarks = (html: string) =>
  html.replace(/<[^>]*>/g, '').replace(/&(amp|lt|gt|quot|#39);/g, (_, name: string) => letters[name]!)
