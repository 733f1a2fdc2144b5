// Elsewhere public/index.html sees to it.
const isNeeded = !CSS.supports('field-sizing', 'content')

export const fitToText = (frame: unknown) => {
  const field = isNeeded && frame instanceof HTMLElement && frame.querySelector<HTMLElement>('textarea:not([rows])')
  if (!field) return
  // The frame keeps its height while the field has none, or the page would scroll.
  frame.style.height = `${frame.offsetHeight}px`
  field.style.height = '0'
  field.style.height = `${field.scrollHeight + field.offsetHeight - field.clientHeight}px`
  frame.style.height = ''
}
