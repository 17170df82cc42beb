/*
 * Answers a request for credentials with a failure rather than a rejection, so callers need no
 * catch.
 */
import type { CredentialManager } from './contract';

export const credentialManager: CredentialManager = {
  isOffered: false,
  initialize() {},
  destroy() {},
  getCredentials: async () => ({
    success: false,
    code: 'unavailable',
    error: 'Browsers keep their passwords for themselves',
  }),
};
