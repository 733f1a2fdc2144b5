/** For a list that many screens fill: each question gets a test that tells whether a newer one has been asked since. */
export const newest = () => {
  let asked = 0
  return () => {
    const mine = ++asked
    return () => mine === asked
  }
}
