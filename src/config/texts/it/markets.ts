/**
 * Holds the Italian tab labels, so 'markets:tabs.spot' gives 'Punto'.
 */
export const markets = {
  tabs: {
    watchList: 'Lista di controllo',
    options: 'Opzioni',
    futures: 'Futuri',
    move: 'MOVE',
    spot: 'Punto',
  },
};
