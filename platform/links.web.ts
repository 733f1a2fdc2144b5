/** A page is opened by its own address alone. That is taken away, so that a reload doesn't follow it again. */
export const onLink = (opened: (url: string) => void) => {
  const url = location.href
  history.replaceState(history.state, '', '/')
  opened(url)
}
