import { statSync } from 'node:fs';
import { join } from 'node:path';
import { projectDir } from '../setup/projectDir.mjs';
import { buildEmptyClient, bundle } from './emptyClient';

export const name = 'size of the Android bundle, against an empty client';
export const goal = 2;

export function run(): number {
  const [client, empty] = ['client.hbc', 'empty.hbc'].map((file) =>
    join(projectDir, 'build/bench', file),
  );
  bundle('android', join(projectDir, 'index.ts'), client as string);
  buildEmptyClient('android', empty as string);
  return statSync(client as string).size / statSync(empty as string).size;
}
