type Word = string | number | boolean
type InLink<Value> = unknown extends Value
  ? Word
  : Value extends Word
    ? Value
    : Value extends readonly (infer One)[]
      ? Extract<One, Word>
      : never

/** The parameters that a link can carry. */
type Linked<Params> = {
  [Name in keyof Params as [InLink<Params[Name]>] extends [never] ? never : Name]: InLink<Params[Name]>
}
type Given<Params> = undefined extends Params ? {params?: Linked<NonNullable<Params>>} : {params: Linked<Params>}

type Seen = {
  /** Who looks: ada, unless it says so; null is a guest. */
  member?: string | null
  /** Labels or texts of what is pressed then, one after another. */
  press?: string[]
}

/** How a screen is shown by `npm run looks`. `also` has further looks at it, which name what differs. */
export type Look<Params> = Seen & Given<Params> & {also?: Record<string, Seen & Partial<Given<Params>>>}

/** The looks of a feature's screens; null where no link leads. */
export type Looks<Routes> = {[Name in keyof Routes]: Look<Routes[Name]> | null}

/** Any screen's look, for code that treats all alike. */
export type AnyLook = Seen & {
  params?: Record<string, Word>
  also?: Record<string, Seen & {params?: Record<string, Word>}>
}
