export const environment = () => ({timezone: 'Europe/London', screen_width: 390, screen_height: 844, language: 'en-GB'})
