/** Browsers ask by themselves when the page wants the camera; chosen files need no permission. */
export const checkPlatformPhotoLibraryPermission = async () => true
export const checkPlatformCameraPermission = async () => true
export const checkIOSPhotoLibraryPermission = async () => true
/** There are none that a page could open. */
export const openSettings = () => {}
