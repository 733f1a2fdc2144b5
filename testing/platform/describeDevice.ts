export const describeDevice = async () => ({
  device_os: 'Android 15',
  device_type: 'mobile',
  device_model: 'Maker Phone',
  device_browser: '',
})
