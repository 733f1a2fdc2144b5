export const appPlatform = 'android'
export const appVersion = '1.0.0'
export const userAgent = 'VESK in a test'
