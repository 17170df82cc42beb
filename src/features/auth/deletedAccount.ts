/** An account that the server reports as deleted, and that its owner can reactivate. */
export interface DeletedAccountDetails {
  email: string;
  userId: string;
}

export const DELETED_ACCOUNT_INIT_STATE: DeletedAccountDetails = { email: '', userId: '' };

/** Reads the account out of the details of the server's refusal. */
export const deletedAccountOf = (
  context: Readonly<Record<string, unknown>> = {},
): DeletedAccountDetails => ({
  email: String(context.email ?? ''),
  userId: String(context.user_id ?? ''),
});
