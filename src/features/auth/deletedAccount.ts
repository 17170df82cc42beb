/** An account that the server reports as deleted, and that its owner can reactivate. */
export interface DeletedAccountDetails {
  email: string;
  userId: string;
}

export const DELETED_ACCOUNT_INIT_STATE: DeletedAccountDetails = { email: '', userId: '' };
