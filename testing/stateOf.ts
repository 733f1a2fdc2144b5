export type Control = {name: string; isField: boolean; x: number; y: number}

/** Runs in the page: what somebody finds there. */
export const stateOf = () => {
  const isShown = (element: Element) => {
    const {left, right, top, bottom} = element.getBoundingClientRect()
    const isInside = right > Math.max(left, 0) && bottom > Math.max(top, 0) && left < innerWidth && top < innerHeight
    return isInside && element.checkVisibility({opacityProperty: true, visibilityProperty: true})
  }
  /** The middle of what is to be seen of an element, and what lies on top there. */
  const middleOf = (element: Element) => {
    const {left, right, top, bottom} = element.getBoundingClientRect()
    const x = (Math.max(left, 0) + Math.min(right, innerWidth)) / 2
    const y = (Math.max(top, 0) + Math.min(bottom, innerHeight)) / 2
    return {x, y, above: document.elementFromPoint(x, y)}
  }
  const nameOf = (element: HTMLElement) =>
    (element.ariaLabel || element.innerText || element.getAttribute('placeholder') || '')
      .replace(/\s+/g, ' ')
      .slice(0, 60)

  const controls: Control[] = []
  const roles = ['button', 'link', 'tab', 'checkbox', 'switch', 'radio', 'menuitem', 'option', 'combobox', 'slider']
  const pressable = ['a[href]', 'button', 'input', 'textarea', ...roles.map(role => `[role="${role}"]`)].join()
  for (const element of document.querySelectorAll<HTMLElement>(pressable)) {
    if (!isShown(element)) continue
    const {x, y, above} = middleOf(element)
    const isField = element.matches('input:not([type=file], [type=checkbox]), textarea')
    if (element.contains(above)) controls.push({name: nameOf(element), isField, x, y})
  }

  const hasText = (element: Element) =>
    [...element.childNodes].some(node => node.nodeType === 3 && node.nodeValue?.trim())
  const isContent = (element: Element) =>
    (hasText(element) || element.matches('img, svg, video, canvas, input, textarea, iframe, [role=progressbar]')) &&
    !element.closest('nav, [role=navigation]')
  const spinner = [...document.querySelectorAll('[role=progressbar]:not([aria-valuenow])')].find(element => {
    // What can't be pressed itself names what it lies in.
    const {above} = middleOf(element)
    return isShown(element) && (element.contains(above) || above?.contains(element))
  })
  let around = spinner?.parentElement
  while (around && !around.innerText.trim()) around = around.parentElement
  // A text that was typed may say anything. A page that is only just opening has no body yet.
  const said = [document.body?.innerText, ...controls.filter(({isField}) => !isField).map(({name}) => name)].join('\n')
  const isApp = !!document.getElementById('root')

  return {
    controls,
    /** Back can lead out of the site. */
    isApp,
    isSignedIn: isApp && !!sessionStorage.getItem('auth.token'),
    isBlank: ![...document.querySelectorAll('#root *')].some(element => isContent(element) && isShown(element)),
    spinner: spinner && `near "${(around?.innerText ?? '').replace(/\s+/g, ' ').slice(0, 60)}"`,
    nonsense: /.{0,40}(\b(undefined|null|NaN)\b|\[object ).{0,40}/.exec(said)?.[0],
  }
}
