/** Call it once the themes are known, before the first view is drawn. */
export type WriteRulesSingly = () => void;
