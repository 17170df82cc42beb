import { statSync } from 'node:fs';
import { join } from 'node:path';
import { projectDir } from '../setup/projectDir.mjs';
import { buildEmptyClient, bundle } from './emptyClient';

export const name = 'size of the Android bundle, against an empty client';
export const goal = 1.5;

export function run(): number {
  const [client, empty] = ['client.hbc', 'empty.hbc'].map((file) =>
    join(projectDir, 'build/bench', file),
  );
  bundle('android', join(projectDir, 'index.ts'), client as string);
  buildEmptyClient('android', empty as string);
  const [size, emptySize] = [client, empty].map((file) => statSync(file as string).size);
  console.log(`  ${((size ?? 0) / 1e6).toFixed(1)} MB`);
  return (size ?? 0) / (emptySize ?? 0);
}
