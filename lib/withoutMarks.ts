const named: Partial<Record<string, string>> = {amp: '&', lt: '<', gt: '>', quot: '"', apos: "'", nbsp: ' '}
const sign = (whole: string, name: string) =>
  name.startsWith('#') ? String.fromCodePoint(Number(`0${name.slice(1)}`)) : (named[name] ?? whole)

/** The words of a text that the server sends as HTML. */
export const withoutMarks = (html: string) =>
  html
    .replace(/\s+/g, ' ')
    // What ends the text begins no line.
    .replace(/<br[^>]*>|<\/(p|div|li|h\d)>(?!(\s|<\/\w+>)*$)/g, '\n')
    .replace(/<[^>]*>/g, '')
    .replace(/&(#\d{1,6}|#x[\da-f]{1,5}|\w+);/gi, sign)
