import {createSelector} from '@reduxjs/toolkit'

import type {RootState} from '@/store'
import {rowsOf, tilesOf} from './gridRows'

/** The own clothes, though the slice may hold them in groups. The same list as long as the slice is the same. */
export const ownTiles = createSelector(
  ({wardrobeOnMe}: RootState) => wardrobeOnMe.items,
  items => tilesOf(rowsOf(items)),
)
