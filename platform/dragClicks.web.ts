const slop = 10

/** Keeps the end of a drag with the mouse from pressing what was dragged, until the function returned is called. */
export const ignoreDragClicks = () => {
  let start = {x: 0, y: 0}
  const begin = ({clientX, clientY}: PointerEvent) => {
    start = {x: clientX, y: clientY}
  }
  const end = (event: MouseEvent) => {
    const byKeyboard = !event.detail
    if (byKeyboard || Math.hypot(event.clientX - start.x, event.clientY - start.y) < slop) return
    event.stopPropagation()
    event.preventDefault()
  }
  addEventListener('pointerdown', begin, true)
  addEventListener('click', end, true)
  return () => {
    removeEventListener('pointerdown', begin, true)
    removeEventListener('click', end, true)
  }
}
