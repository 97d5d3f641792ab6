const { load } = require('@expo/env');
const { packagesLeftOut, systems } = require('./scripts/config/nativeServices');

// Gradle and CocoaPods read this file without Expo's command around them.
load(__dirname, { silent: true });

const dependencies = {};
for (const system of systems) {
  for (const name of packagesLeftOut(system)) {
    dependencies[name] = { platforms: { ...dependencies[name]?.platforms, [system]: null } };
  }
}

module.exports = { dependencies };
