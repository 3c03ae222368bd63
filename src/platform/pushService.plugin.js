/**
 * Tells Android's push service whose client this is, by the file that the service gives each operator. Without it the
 * client runs, but gets no messages.
 */
module.exports = config => ({
  ...config,
  android: {...config.android, googleServicesFile: process.env.GOOGLE_SERVICES_JSON || undefined},
});
