import {donation} from './donation'
import type {OrderKind} from './OrderKind'
import {upcycle} from './upcycle'

/** The name by which the server tells their statuses. */
export type Kind = 'donation' | 'upcycle'

export const kinds: Record<Kind, OrderKind> = {donation, upcycle}
