import { runInPhoneEngine } from '../phone-engine/runInPhoneEngine.mjs';

const RESULT = /^result (.+)$/m;

/** The same measure where phones run it: interpreted, without a compiler at run time. */
export const inPhoneEngine = async (file: 'feedBurst' | 'optionsChain', goal: number) => ({
  name: `the same in the phones' engine`,
  goal,
  async run() {
    const { output } = await runInPhoneEngine(
      file,
      `import './scripts/jest/environment';
      import { run } from './scripts/bench/${file}';
      const done = (text: string) => { console.log(text); quit(); };
      Promise.resolve().then(run).then(
        (value) => done('result ' + value),
        (error) => done(error.stack),
      );`,
    );
    const found = RESULT.exec(output);
    const result = Number(found?.[1]);
    if (!found || Number.isNaN(result)) throw new Error(output);
    // After the result comes only the engine's own word about its end.
    const details = output.slice(0, found.index).trimEnd();
    if (details) console.log(details);
    return result;
  },
});
