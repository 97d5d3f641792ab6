const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

/** Only the database client's pipelines need this package of 45 kB, and the app builds none. */
config.resolver.resolveRequest = (context, name, platform) =>
  name === 're2js' && platform === 'web'
    ? { type: 'empty' }
    : context.resolveRequest(context, name, platform);

module.exports = config;
