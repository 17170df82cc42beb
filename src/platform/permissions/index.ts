import type { PermissionStatus, Permissions } from './contract';

const CAMERA = 'android.permission.CAMERA';

/** A browser build uses the camera; it has no need of the other permissions. */
export const permissions: Permissions = {
  async check(permission) {
    if (permission !== CAMERA) return 'unavailable';
    const { state } = await navigator.permissions.query({ name: 'camera' as PermissionName });
    return STATUS_OF_STATE[state];
  },

  async request(permission) {
    if (permission !== CAMERA) return 'unavailable';
    try {
      const camera = await navigator.mediaDevices.getUserMedia({ video: true });
      for (const track of camera.getTracks()) track.stop();
      return 'granted';
    } catch (error) {
      const isRefused = error instanceof DOMException && error.name === 'NotAllowedError';
      // The browser may ask again, or have been told never to.
      return isRefused ? permissions.check(permission) : 'unavailable';
    }
  },
};

const STATUS_OF_STATE: Record<PermissionState, PermissionStatus> = {
  granted: 'granted',
  prompt: 'denied',
  denied: 'blocked',
};
