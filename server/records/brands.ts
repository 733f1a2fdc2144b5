import type {Member} from '../fixtures/members'
import {feedBrand, topBrands} from '../fixtures/shopping'
import {brandsOf} from './profiles'

/** The brands that the feed shows as a member's: their own, or popular ones if they have none. */
export const brandsFor = (me: Member | undefined) => (me?.brands.length ? brandsOf(me).map(feedBrand) : topBrands)
