import {Suspense, use, type ComponentType, type ReactNode} from 'react'

const failed = new Set<() => void>()

/** What could not be loaded is asked for again when it is drawn next. */
export const forgetFailedLoads = () => {
  failed.forEach(forget => forget())
  failed.clear()
}

/**
 * The way to a script of its own, which loads when it is first needed; `waiting` stands there meanwhile.
 * React's own `lazy` would keep a failure for good, and show nothing for a moment even when the script is there.
 */
export const door = <Module extends object>(load: () => Promise<Module>, waiting?: ReactNode) => {
  let loaded: Module | undefined
  let loading: Promise<Module> | undefined
  const forget = () => {
    loading = undefined
  }
  const open = () =>
    (loading ??= load().then(
      module => (loaded = module),
      error => {
        failed.add(forget)
        throw error
      },
    ))

  return {
    /** Fetches it before it is needed. A failure is silent: whoever needs it asks again. */
    loadAhead: () => open().then(() => {}, forget),

    /** A component from behind the door. `Meanwhile` stands there until it has come. */
    component: <Props extends object>(
      find: (module: Module) => ComponentType<Props>,
      Meanwhile?: ComponentType<Props>,
    ) => {
      const Loaded = (props: Props) => {
        const Component = find(loaded ?? use(open()))
        return <Component {...props} />
      }
      return (props: Props) => (
        <Suspense fallback={Meanwhile ? <Meanwhile {...props} /> : waiting}>
          <Loaded {...props} />
        </Suspense>
      )
    },
  }
}
