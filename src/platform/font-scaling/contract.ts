/**
 * Draws every text in the size of the design, whatever the system's font size and the text's own
 * properties say. Called before the first file with a view is loaded: those keep what they found.
 */
export type TurnFontScalingOff = () => void;
