/** A short sum of a text, by which it is known again though nobody can read it there. */
export const fingerprint = (text: string) => {
  let sum = 0x811c9dc5
  for (let at = 0; at < text.length; at++) sum = Math.imul(sum ^ text.charCodeAt(at), 0x01000193)
  return (sum >>> 0).toString(36)
}
