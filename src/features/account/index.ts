/** What other features take from the account. */
export { KycStatusButton } from '@/features/kyc/KycStatusButton';
export { useKycStatus } from '@/features/kyc/useKycStatus';
export { Account } from './Account';
