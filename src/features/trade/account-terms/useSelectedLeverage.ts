import { useState } from 'react';

/** The buttons go no further; the slider reaches whatever the contract allows. */
const MOST_BY_STEPS = 100;

/** The leverage that the user picks, from the one in use. A change of that one replaces the pick. */
export function useSelectedLeverage(leverage: number, maxLeverage: number) {
  const [selected, setSelected] = useState(leverage);
  const [followed, setFollowed] = useState(leverage);
  if (followed !== leverage) {
    setFollowed(leverage);
    if (leverage <= maxLeverage) setSelected(leverage);
  }

  return {
    selected,
    decrease: () => setSelected((current) => Math.max(current - 1, 1)),
    increase: () =>
      setSelected((current) => {
        const next = Math.min(current + 1, MOST_BY_STEPS);
        return next > current && next <= maxLeverage ? next : current;
      }),
    select(value: number) {
      if (value <= maxLeverage) setSelected(value);
    },
  };
}
