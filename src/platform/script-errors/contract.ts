/** Called with every error that nothing else has caught. The client goes on running. */
export type HandleScriptErrors = (onError: (error: unknown) => void) => void;
