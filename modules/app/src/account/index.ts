/** What other features take from the account. */
export { KycStatusButton } from '@app/kyc/KycStatusButton';
export { useKycStatus } from '@app/kyc/useKycStatus';
export { Account } from './Account';
