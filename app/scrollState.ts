/** How far the list in front was scrolled, and whether that hides the menus. It lives on the UI thread. */
export type ScrollState = {
  scrollFromTop: number
  /** Where the last drag ended; negative before the first one. */
  lastContentOffset: number
  isScrolling: boolean
  /** 1 shows the menus, 0 hides them. */
  scrollType: 0 | 1
}

export const untouched: ScrollState = {scrollFromTop: 0, lastContentOffset: -1, isScrolling: false, scrollType: 1}

export const dragBegan = (state: ScrollState, y: number): ScrollState => {
  'worklet'
  return {...state, isScrolling: true, lastContentOffset: state.lastContentOffset < 0 ? y : state.lastContentOffset}
}

export const scrolled = (state: ScrollState, y: number): ScrollState => {
  'worklet'
  const {lastContentOffset: last, isScrolling} = state
  const up = isScrolling && last > 0 && y > 0 && last > y && (last - y > 150 || y < 100)
  const down = isScrolling && last < y
  return {...state, scrollFromTop: y, scrollType: up ? 1 : down ? 0 : state.scrollType}
}

export const dragEnded = (state: ScrollState, y: number): ScrollState => {
  'worklet'
  return {...state, isScrolling: false, lastContentOffset: y}
}

export const showsMenus = ({scrollFromTop, scrollType}: ScrollState) => {
  'worklet'
  return scrollFromTop <= 250 || scrollType === 1
}
