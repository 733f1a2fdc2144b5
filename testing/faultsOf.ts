type Fault = [kind: string, what: string]
type Box = {left: number; top: number; right: number; bottom: number}
type Fiber = {type: unknown; return: Fiber | null; memoizedProps: {hitSlop?: number | Partial<Box>} | null}

/** Runs in the page: what looks wrong in what is to be seen there. */
export const faultsOf = (smallest: number) => {
  const faults: Fault[] = []
  const quoted = (text: string) => `"${text.replace(/\s+/g, ' ').trim().slice(0, 40)}"`
  const widthOf = ({left, right}: Box) => right - left
  const heightOf = ({top, bottom}: Box) => bottom - top
  const shared = (one: Box, other: Box): Box => ({
    left: Math.max(one.left, other.left),
    top: Math.max(one.top, other.top),
    right: Math.min(one.right, other.right),
    bottom: Math.min(one.bottom, other.bottom),
  })

  /** The part of a box that its surroundings show now, and the part that they can show after scrolling. */
  const visible = (element: Element, whole: Box) => {
    // A rectangle of the browser's own can't be spread.
    let [now, ever] = [shared(whole, whole), shared(whole, whole)]
    let [scrollsX, scrollsY] = [false, false]
    for (let around: Element | null = element; around; around = around.parentElement) {
      const {overflowX, overflowY} = getComputedStyle(around)
      const frame = around.getBoundingClientRect()
      const across = overflowX === 'visible' ? {} : {left: frame.left, right: frame.right}
      const down = overflowY === 'visible' ? {} : {top: frame.top, bottom: frame.bottom}
      now = shared(now, {...now, ...across, ...down})
      scrollsX ||= /auto|scroll/.test(overflowX)
      scrollsY ||= /auto|scroll/.test(overflowY)
      ever = shared(ever, {...ever, ...(!scrollsX && across), ...(!scrollsY && down)})
    }
    return {now, ever}
  }

  const hides = (element: Element) => {
    const {backgroundColor, backgroundImage} = getComputedStyle(element)
    const [, , , opacity = '1'] = backgroundColor.match(/[\d.]+/g) ?? []
    return element.matches('img, video, canvas') || backgroundImage !== 'none' || Number(opacity) > 0.3
  }
  const isShown = (element: Element) => element.checkVisibility({opacityProperty: true, visibilityProperty: true})
  /** Whether the middle of a box shows the element, not something that lies above it. */
  const isOnTop = (element: Element, box: Box) => {
    if (widthOf(box) < 1 || heightOf(box) < 1) return false
    for (const other of document.elementsFromPoint((box.left + box.right) / 2, (box.top + box.bottom) / 2)) {
      if (element.contains(other)) return true
      if (isShown(other) && hides(other)) return false
    }
    return false
  }

  const checkTexts = () => {
    const seen: {block: Element; text: string; ink: Box}[] = []
    const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT)
    const range = document.createRange()
    while (texts.nextNode()) {
      const node = texts.currentNode as Text
      const text = quoted(node.data)
      let block = node.parentElement!
      if (text === '""' || !isShown(block)) continue
      while (getComputedStyle(block).display === 'inline') block = block.parentElement!
      range.selectNodeContents(node)
      const whole = range.getBoundingClientRect()
      const {now, ever} = visible(block, whole)
      if (!isOnTop(block, now)) continue

      if (/\b(undefined|null|NaN)\b|\[object /.test(node.data)) faults.push(['nonsense', text])
      if (/could not be loaded/.test(node.data)) faults.push(['not loaded', text])
      const line = heightOf(range.getClientRects()[0]!)
      // Lines are higher than their letters.
      if (widthOf(whole) - widthOf(ever) > 2 || heightOf(whole) - heightOf(ever) > line / 3)
        faults.push(['cut off', text])
      const ink = {left: now.left + 2, top: now.top + line / 4, right: now.right - 2, bottom: now.bottom - line / 4}
      for (const other of seen) {
        const both = shared(ink, other.ink)
        const isSame = block.contains(other.block) || other.block.contains(block)
        if (!isSame && isOnTop(block, both) && isOnTop(other.block, both))
          faults.push(['overlap', `${other.text} and ${text}`])
      }
      seen.push({block, text, ink})
    }
  }

  /** How much `hitSlop` adds to a control on phones; the browser knows nothing of it. */
  const slopOf = (element: Element) => {
    const key = Object.keys(element).find(name => name.startsWith('__reactFiber$'))
    let fiber = key ? (element as unknown as Record<string, Fiber>)[key]!.return : null
    // Up to the next element of the page, all components belong to this one.
    while (fiber && typeof fiber.type !== 'string' && !fiber.memoizedProps?.hitSlop) fiber = fiber.return
    const slop = (typeof fiber?.type !== 'string' && fiber?.memoizedProps?.hitSlop) || 0
    if (typeof slop === 'number') return {across: 2 * slop, down: 2 * slop}
    const {left = 0, right = 0, top = 0, bottom = 0} = slop
    return {across: left + right, down: top + bottom}
  }

  const checkControls = () => {
    const roles = ['button', 'link', 'tab', 'checkbox', 'switch', 'radio', 'menuitem', 'option', 'combobox', 'slider']
    const controls = ['a[href]', 'button', 'input', 'textarea', ...roles.map(role => `[role="${role}"]`)].join()
    for (const control of document.querySelectorAll<HTMLElement>(controls)) {
      const box = control.getBoundingClientRect()
      const {now} = visible(control, box)
      // What is half scrolled away is seen whole elsewhere.
      const isWhole = box.width - widthOf(now) < 1 && box.height - heightOf(now) < 1
      if (!isWhole || !isShown(control) || !isOnTop(control, now)) continue
      const picture = control.querySelector<HTMLElement>('img[alt]:not([alt=""]), [aria-label]')
      const name =
        control.ariaLabel ||
        control.innerText ||
        control.getAttribute('placeholder') ||
        picture?.ariaLabel ||
        picture?.getAttribute('alt') ||
        ''
      const place = `at ${Math.round(box.left)}, ${Math.round(box.top)}`
      if (!name.trim()) faults.push(['control without a name', place])
      const {across, down} = slopOf(control)
      const [width, height] = [Math.round(box.width + across), Math.round(box.height + down)]
      const isInSentence = getComputedStyle(control).display === 'inline'
      if (!isInSentence && Math.min(width, height) < smallest)
        faults.push(['small control', `${name.trim() ? quoted(name) : place} ${width} × ${height}`])
    }
  }

  // Of what lies at a point, browsers name only what can be pressed.
  const pressable = document.head.appendChild(document.createElement('style'))
  pressable.textContent = '* {pointer-events: auto !important}'
  checkTexts()
  checkControls()
  pressable.remove()
  return faults
}
