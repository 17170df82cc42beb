/** Phones have no address that could ask for the gallery, so their releases come without it. */
export const Gallery = (_props: { family: string }) => null;
