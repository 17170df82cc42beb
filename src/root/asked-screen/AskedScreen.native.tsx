import type { ComponentType } from 'react';

/** Phones have no address that could ask for a screen, so their releases come without these. */
export const AskedScreen: ComponentType | undefined = undefined;
