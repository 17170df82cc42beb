const { createHash } = require('node:crypto');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// Build settings are written into the code when it is transformed, so a changed setting must not
// find the code of the old one in the cache.
const settings = Object.entries(process.env)
  .filter(([name]) => name.startsWith('EXPO_PUBLIC_'))
  .sort();
config.cacheVersion = createHash('sha1').update(JSON.stringify(settings)).digest('hex');

// The browser's reader of QR codes is a WebAssembly file.
config.resolver.assetExts.push('wasm');

// A module runs when something of it is first used, not when the client starts.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: false, inlineRequires: true },
});

module.exports = config;
