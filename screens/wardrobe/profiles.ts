// Both screens draw the same tabs: in files of their own, what they share would load when the app starts.
export {default as ProfileScreen} from './ProfileScreen'
export {default as WardrobeScreen} from './WardrobeScreen'
