import { existsSync } from 'node:fs';
import Module from 'node:module';

// Node.js cannot load the phones' libraries. From here on it finds what the bundler puts into the
// browser build: that build's own version of a library, and `file.web.ts` before `file.ts`.

const loader = Module as unknown as {
  _resolveFilename(request: string, ...rest: unknown[]): string;
};
const resolve = loader._resolveFilename;

loader._resolveFilename = (request, ...rest) => {
  const file = resolve(request === 'react-native' ? 'react-native-web' : request, ...rest);
  const browserFile = file.replace(/(\.\w+)$/, '.web$1');
  return existsSync(browserFile) ? browserFile : file;
};

/** The bundler writes it into every build. */
Object.assign(globalThis, { __DEV__: false });
