import type {OrderKind} from './OrderKind'

/** Orders begin with one's clothes. */
export const toWardrobe: OrderKind['lists']['start'] = {title: 'My Wardrobe', open: go => go('ProfileScreen')}
