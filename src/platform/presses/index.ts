import { useEffect } from 'react';
import type { UseRefusedPresses } from './contract';

/** Buttons answer to the click that follows a touch, wherever the touch itself went. */
export const useRefusedPresses: UseRefusedPresses = (isRefused) => {
  useEffect(() => {
    function handleClick(click: MouseEvent) {
      const isByFinger = click.detail > 0;
      if (!isByFinger || !isRefused({ x: click.clientX, y: click.clientY })) return;
      click.preventDefault();
      click.stopPropagation();
    }
    globalThis.addEventListener?.('click', handleClick, true);
    return () => globalThis.removeEventListener?.('click', handleClick, true);
  }, [isRefused]);
  return letPass;
};

const letPass = () => false;
