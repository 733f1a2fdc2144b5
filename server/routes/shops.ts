import {onOpen} from '../router'

// The app asks at every start. Its shop pages bring their own script.
onOpen('getPageScripts', {GET: () => ({jquery: '', script: ''})})
