import './browserModules';
// The browser's storage; first, because the client reads it as it loads.
import '../jest/environment';
import { loadTestSettings } from '../buildSettings.cjs';
import { inPhoneEngine } from './inPhoneEngine';

interface Measure {
  name: string;
  /** The highest good value. */
  goal: number;
  run(): number | Promise<number>;
}

// Loaded one by one, after the settings, which the client reads as it loads.
const MEASURES: readonly (() => Promise<Measure>)[] = [
  () => import('./feedBurst'),
  () => inPhoneEngine('feedBurst', 4),
  () => import('./feedGrowth'),
  () => import('./optionsChain'),
  () => inPhoneEngine('optionsChain', 2.5),
  () => import('./startTime'),
  () => import('./homeScrolling'),
  () => import('./chainScrolling'),
  () => import('./homeAnswers'),
  () => import('./accountAnswers'),
  () => import('./searchAnswers'),
  () => import('./bundleSize'),
];

async function main() {
  process.env.NODE_ENV = 'production';
  loadTestSettings();
  const lines: string[] = [];
  for (const load of MEASURES) {
    const { name, goal, run } = await load();
    console.log(name);
    lines.push([name, (await run()).toFixed(2), goal].join('\t'));
  }
  console.log(`\n${lines.join('\n')}`);
}

// The client's timers would keep the process alive.
main().then(
  () => process.exit(),
  (error) => {
    console.error(error);
    process.exit(1);
  },
);
