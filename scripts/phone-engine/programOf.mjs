import { join } from 'node:path';
import { projectDir } from '../setup/projectDir.mjs';

const FOLDERS = { darwin: 'osx-bin', linux: 'linux64-bin', win32: 'win64-bin' };

/** A program of the phones' engine that a package brings for this system. */
export const programOf = (packageFolder, name) =>
  join(projectDir, 'node_modules', packageFolder, FOLDERS[process.platform], name);
