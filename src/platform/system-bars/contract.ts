import type { ComponentType } from 'react';

/** Draws what the system's bars show, such as the time and the back button, light or dark. */
export type SystemBars = ComponentType<{ style: 'light' | 'dark' }>;

/** Call it before the first style sheet is made. */
export type ImitateSystemBars = () => void;
