const scrolls = (one: Element) =>
  one.scrollHeight > one.clientHeight && /auto|scroll/.test(getComputedStyle(one).overflowY)

// A chat stands on its head, so that it begins below.
const isTurned = (one: Element) => getComputedStyle(one).transform.startsWith('matrix(1, 0, 0, -1')

/** Beside the app, in a wide window, the mouse wheel moves what it would move in the middle. */
export const followWheel = () =>
  addEventListener('wheel', ({target, clientY, deltaY}) => {
    if (target !== document.body && target !== document.documentElement) return
    let one = document.elementFromPoint(innerWidth / 2, clientY)
    while (one && !scrolls(one)) one = one.parentElement
    one?.scrollBy(0, isTurned(one) ? -deltaY : deltaY)
  })
