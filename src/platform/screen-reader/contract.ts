/** Whether elements are read aloud. Unknown for a moment when the client starts. */
export type UseIsScreenReaderOn = () => boolean | undefined;
