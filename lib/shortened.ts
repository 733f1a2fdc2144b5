/** A name in a narrow place: its first letters, with dots where something is missing. */
export const shortened = (name: string, length: number) => (name.length > length ? `${name.slice(0, length)}...` : name)
