const slop = 10

/** Keeps the end of a drag with the mouse from pressing what was dragged, and the browser from dragging a picture itself. */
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
  const keep = (event: DragEvent) => event.preventDefault()
  addEventListener('dragstart', keep, true)
  addEventListener('pointerdown', begin, true)
  addEventListener('click', end, true)
  return () => {
    removeEventListener('dragstart', keep, true)
    removeEventListener('pointerdown', begin, true)
    removeEventListener('click', end, true)
  }
}
