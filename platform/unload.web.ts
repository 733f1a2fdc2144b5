/** Lets the browser ask before it loads the page anew, or closes it, until the function returned is called. */
export const askBeforeUnload = () => {
  const ask = (event: BeforeUnloadEvent) => event.preventDefault()
  addEventListener('beforeunload', ask)
  return () => removeEventListener('beforeunload', ask)
}
