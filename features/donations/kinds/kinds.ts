import {donation} from './donation'
import type {OrderKind} from './OrderKind'
import {takeBack} from './takeBack'
import {upcycle} from './upcycle'

/** The name by which the server tells their statuses. */
export type Kind = 'donation' | 'upcycle' | 'take_back'

export const kinds: Record<Kind, OrderKind> = {donation, upcycle, take_back: takeBack}
