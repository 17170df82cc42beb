/** Text keeps its size on every screen. */
export const createScaledFont = (size: number) => size;
