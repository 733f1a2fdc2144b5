// These screens draw the same grid and tabs: in files of their own, what they share would load when the app starts.
export {default as ManageWardrobeScreen} from './manage/ManageWardrobe'
export {default as NewMyWardrobeScreen} from './NewMyWardrobeScreen'
export {default as ProfileScreen} from './ProfileScreen'
export {default as WardrobeScreen} from './WardrobeScreen'
