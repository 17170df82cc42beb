import type { Permissions } from './contract';

/** The client asks for nothing on iOS yet; what needs a permission treats this as a refusal. */
export const permissions: Permissions = {
  check: async () => 'unavailable',
  request: async () => 'unavailable',
};
