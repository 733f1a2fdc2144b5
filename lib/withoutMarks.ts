const named: Partial<Record<string, string>> = {amp: '&', lt: '<', gt: '>', quot: '"', apos: "'", nbsp: ' '}
const sign = (whole: string, name: string) =>
  name.startsWith('#') ? String.fromCodePoint(Number(name.slice(1))) : (named[name] ?? whole)

/** The words of a text that the server sends as HTML. */
export const withoutMarks = (html: string) =>
  html
    .replace(/\s+/g, ' ')
    .replace(/<br[^>]*>|<\/(p|li|h\d)>/g, '\n')
    .replace(/<[^>]*>/g, '')
    .replace(/&(#\d{1,6}|\w+);/g, sign)
