// A big wardrobe outgrows the six megabytes that the storage has by default.
const {withGradleProperties} = require('expo/config-plugins')

module.exports = config =>
  withGradleProperties(config, c => {
    c.modResults.push({type: 'property', key: 'AsyncStorage_db_size_in_MB', value: '50'})
    return c
  })
