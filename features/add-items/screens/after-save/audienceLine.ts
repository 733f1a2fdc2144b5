/** Who wears it, by the first word of a category's path: "Women > Shoes" is Womenswear. */
export const audienceLine = (path: string) => {
  const [word = ''] = path.split(' ')
  return `${word}${word.endsWith('s') ? '' : 's'}wear`
}
