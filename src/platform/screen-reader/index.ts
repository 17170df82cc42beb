import type { UseIsScreenReaderOn } from './contract';

/** Browsers do not tell, so their elements always have names that people understand. */
export const useIsScreenReaderOn: UseIsScreenReaderOn = () => true;
