/** Waits until nothing has arrived for a second, so that what may come later takes no time from what is on show. */
export const whenQuiet = (act: () => unknown) => {
  const wait = () =>
    setTimeout(() => {
      arrivals.disconnect()
      act()
    }, 1000)
  const arrivals = new PerformanceObserver(() => {
    clearTimeout(timer)
    timer = wait()
  })
  let timer = wait()
  arrivals.observe({type: 'resource'})
}
