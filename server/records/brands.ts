import type {Member} from '../fixtures/members'
import {feedBrand, topBrands} from '../fixtures/shopping'
import {brandsOf} from './profiles'

/** What the feed calls a member's brands: their own, or the popular ones for whoever has none. */
export const brandsFor = (me: Member | undefined) => (me?.brands.length ? brandsOf(me).map(feedBrand) : topBrands)
