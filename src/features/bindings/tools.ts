/** Small tools that no screen of this client needs at present. */
export { assetImageLink } from '@/config/layout/assetImageLink';
export { debugToolLog } from '@/config/reporting/debugToolLog';
export { logStoreUpdates } from '@/config/reporting/logStoreUpdates';
