/** Off in the iPhone's share extension, which draws no text that scales. */
export const textScaling = {isOn: true}
