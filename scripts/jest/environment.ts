/** Gives unit tests the sample build settings and the browser's storage, before any module is read. */
import { loadBuildSettings } from '../buildSettings.cjs';

// The sample holds the project's real analytics tokens: tests must never reach that service.
process.env.EXPO_PUBLIC_MIXPANEL_TOKEN = '';
loadBuildSettings({ sample: true });

class MemoryStorage implements Storage {
  private entries = new Map<string, string>();

  get length() {
    return this.entries.size;
  }
  clear() {
    this.entries.clear();
  }
  getItem(key: string) {
    return this.entries.get(key) ?? null;
  }
  key(index: number) {
    return [...this.entries.keys()][index] ?? null;
  }
  removeItem(key: string) {
    this.entries.delete(key);
  }
  setItem(key: string, value: string) {
    this.entries.set(key, String(value));
  }
}

globalThis.localStorage ??= new MemoryStorage();
globalThis.sessionStorage ??= new MemoryStorage();
