const { getDefaultConfig } = require('expo/metro-config');
const { resolver } = require('../../../metro.config');

/** What makes the app's libraries smaller makes these smaller, too. */
const config = getDefaultConfig(__dirname);
config.resolver.resolveRequest = resolver.resolveRequest;

module.exports = config;
