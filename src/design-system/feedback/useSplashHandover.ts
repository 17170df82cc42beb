import { useRef } from 'react';
import { bootSplash } from '@/platform/boot-splash';
import { bootSplashManifest } from './bootSplashManifest';

const PARTS = 2;

/**
 * Props for a container and a logo that look like the system's start picture. Once both can be seen
 * that picture goes, and `animate` is called.
 */
export function useSplashHandover(animate: () => void) {
  const drawn = useRef(new Set<'container' | 'logo'>());
  const partDrawn = (part: 'container' | 'logo') => {
    if (drawn.current.has(part)) return;
    drawn.current.add(part);
    if (drawn.current.size < PARTS) return;
    bootSplash.hide({ fade: false });
    animate();
  };

  return {
    container: {
      onLayout: () => partDrawn('container'),
      style: {
        alignItems: 'center',
        backgroundColor: bootSplashManifest.background,
        bottom: 0,
        justifyContent: 'center',
        left: 0,
        position: 'absolute',
        right: 0,
        top: 0,
      },
    },
    logo: {
      fadeDuration: 0,
      onLoadEnd: () => partDrawn('logo'),
      style: bootSplashManifest.logo,
    },
  } as const;
}
