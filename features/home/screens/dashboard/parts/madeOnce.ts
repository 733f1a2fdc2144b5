/** Makes one record out of another only once, since cards keep a like by the record that they were given. */
export const madeOnce = <From extends object, To>(make: (from: From) => To) => {
  const made = new WeakMap<From, To>()
  return (from: From): To => {
    const to = made.get(from) ?? make(from)
    made.set(from, to)
    return to
  }
}
