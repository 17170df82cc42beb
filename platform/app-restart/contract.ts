/** Starts the client anew, as after a fresh launch. Nothing that runs after the call can be relied on. */
export type RestartApp = () => void;
