// What `InAppCamera` loads, in one piece.
export {CameraComponent} from './CameraComponent'
export {VideoCamera} from './VideoCamera'
