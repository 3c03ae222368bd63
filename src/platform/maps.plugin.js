/**
 * Names the client to the maps of Google, which Android shows, by the operator's key. Without any key the client would
 * end when it opens a map; with a wrong one the map stays empty.
 */
module.exports = config => ({
  ...config,
  android: {
    ...config.android,
    config: {
      ...config.android?.config,
      googleMaps: {apiKey: process.env.GOOGLE_MAPS_ANDROID_KEY || 'none'},
    },
  },
});
