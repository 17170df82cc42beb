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

/** Parts of packages that the client never calls, and that weigh as much as its own code. */
const UNUSED = /^@sentry-internal\/(feedback|replay|replay-canvas)$/;

config.resolver.resolveRequest = (context, name, platform) => {
  // With its ending, the name leads to the browser's file.
  if (process.env.WITH_ASKED_SCREENS && name.endsWith('/AskedScreen')) {
    return context.resolveRequest(context, `${name}.tsx`, platform);
  }
  const isTextOfZod =
    name.endsWith('locales/index.js') && context.originModulePath.includes('/zod/');
  if (UNUSED.test(name) || isTextOfZod) return { type: 'empty' };
  // With modules that run late the bundler takes some of its imports for calls of `require`, which
  // lead to a second copy.
  const isESMImport = context.isESMImport || name.startsWith('@sentry/core');
  return context.resolveRequest({ ...context, isESMImport }, name, platform);
};

// While developing, files of the folder `public` lie beside the client's address, not below it.
config.server.enhanceMiddleware = (serve) => (request, answer, next) => {
  request.url = request.url.replace('/client/fonts/', '/fonts/');
  return serve(request, answer, next);
};

module.exports = config;
