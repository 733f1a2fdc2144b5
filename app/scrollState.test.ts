import {dragBegan, dragEnded, scrolled, showsMenus, untouched} from './scrollState'

/** A drag from one place to another, and the fling that may follow it. */
const drag = (from: number, to: number, flungTo = to) => ({from, to, flungTo})

test.each([
  ['nothing was scrolled', [], true],
  ['a short way down', [drag(0, 250)], true],
  ['further down', [drag(0, 251)], false],
  ['down, and back by more than 150', [drag(0, 900), drag(900, 749)], true],
  ['down, and back by less', [drag(0, 900), drag(900, 750)], false],
  ['a fling upwards after a short drag back', [drag(0, 900), drag(900, 800, 400)], false],
  ['a fling that ends near the top', [drag(0, 900), drag(900, 800, 250)], true],
  ['a drag back after a fling is measured from the drag before it', [drag(0, 900, 3000), drag(3000, 2700)], false],
  ['back in a list that was never dragged', [drag(2000, 1800)], true],
])('%s: the menus show is %3$s', (_, drags, shown) => {
  const state = drags.reduce((before, {from, to, flungTo}) => {
    const dragged = dragEnded(scrolled(dragBegan(before, from), to), to)
    return scrolled(dragged, flungTo)
  }, untouched)
  expect(showsMenus(state)).toBe(shown)
})
