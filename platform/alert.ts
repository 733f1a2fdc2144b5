import {Alert} from 'react-native'

export type AlertButton = {text: string; style?: 'cancel' | 'destructive'; onPress?: () => void}

/** The system's own dialog, for what must not be missed. Without buttons it has one, "OK". */
export const alert = (title: string, message?: string, buttons?: AlertButton[]) => Alert.alert(title, message, buttons)
