import type { WriteRulesSingly } from './contract';

/** Phones style their views without rules. */
export const writeRulesSingly: WriteRulesSingly = () => {};
