import type { SystemBars as Contract } from './contract';

/** A browser's bars are its own. */
export const SystemBars: Contract = () => null;
