const slop = 10

/** What was pressed last, and where it stood then. */
let pressed: {target: Element; top: number; x: number; y: number} | undefined
let users = 0

const topOf = (target: Element) => target.getBoundingClientRect().top
const begin = ({target, clientX: x, clientY: y}: PointerEvent) => {
  pressed = target instanceof Element ? {target, top: topOf(target), x, y} : undefined
}
const end = (event: MouseEvent) => {
  const byKeyboard = !event.detail
  // Whoever began to listen during a press doesn't know where it began.
  if (byKeyboard || !pressed) return
  const {target, top, x, y} = pressed
  const isDrag = Math.hypot(event.clientX - x, event.clientY - y) >= slop
  const hasMovedAway = event.target !== target && target.isConnected && topOf(target) !== top
  if (!isDrag && !hasMovedAway) return
  event.stopPropagation()
  event.preventDefault()
  if (!isDrag) target.dispatchEvent(new MouseEvent('click', {bubbles: true, cancelable: true}))
}
const keep = (event: DragEvent) => event.preventDefault()

/**
 * Keeps the end of a drag with the mouse from pressing what was dragged, and the browser from dragging a picture itself. A
 * row that makes room for a new one during a press is pressed all the same, and not the one that stands there now.
 */
export const ignoreDragClicks = () => {
  if (!users++) {
    pressed = undefined
    addEventListener('dragstart', keep, true)
    addEventListener('pointerdown', begin, true)
    addEventListener('click', end, true)
  }
  return () => {
    if (--users) return
    removeEventListener('dragstart', keep, true)
    removeEventListener('pointerdown', begin, true)
    removeEventListener('click', end, true)
  }
}
