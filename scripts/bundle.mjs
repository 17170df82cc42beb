// npm run bundle: the scripts of the Android and iOS apps, compiled as the app stores get them.
import { execFile } from 'node:child_process';
import { promisify } from 'node:util';
import { programOf } from './phone-engine/programOf.mjs';
import { installDependencies } from './setup/dependencies.mjs';
import { exportPhoneScripts, phoneScript } from './setup/exportClient.mjs';

installDependencies();
exportPhoneScripts();

const compiler = programOf('hermes-compiler/hermesc', 'hermesc');
await Promise.all(
  ['android', 'ios'].map(async (platform) => {
    const script = phoneScript(platform);
    const bytecode = script.replace(/\.js$/, '.hbc');
    await promisify(execFile)(compiler, ['-emit-binary', '-O', '-w', '-out', bytecode, script]);
    console.log(`${platform}: ${bytecode}`);
  }),
);
