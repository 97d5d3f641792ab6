const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

/** Only the database client's pipelines need this package of 45 kB, and the app builds none. */
config.resolver.resolveRequest = (context, name, platform) =>
  name === 're2js' && platform === 'web'
    ? { type: 'empty' }
    : context.resolveRequest(context, name, platform);

// A finished build has the settings written into its code, so other settings need another cache.
if (process.env.NODE_ENV === 'production') {
  const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
  config.cacheVersion += settings.sort().join();
}

module.exports = config;
