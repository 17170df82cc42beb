import type { DeviceInfo } from './contract';

const ID_KEY = 'client-device-id';

/** A browser tells nothing of its device. What stands for its id is kept beside the client's data. */
export const deviceInfo: DeviceInfo = {
  async readUniqueId() {
    const known = localStorage.getItem(ID_KEY);
    if (known) return known;
    const made = randomId();
    localStorage.setItem(ID_KEY, made);
    return made;
  },
  readCarrier: async () => undefined,
  describe: () => undefined,
};

/** Not `randomUUID`, which browsers offer to secure pages alone. */
function randomId() {
  const bytes = crypto.getRandomValues(new Uint8Array(8));
  return Array.from(bytes, (byte) => byte.toString(16).padStart(2, '0')).join('');
}
