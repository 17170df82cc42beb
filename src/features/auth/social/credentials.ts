import { CREDENTIAL_TYPES, type CredentialResponse } from '@/platform/credential-manager/contract';

type With<Fields extends keyof CredentialResponse> = CredentialResponse &
  Required<Pick<CredentialResponse, Fields>>;

export const isErrorResponse = (reply: CredentialResponse): reply is With<'code' | 'error'> =>
  !reply.success && Boolean(reply.code && reply.error);

export const isGoogleCredential = (reply: CredentialResponse): reply is With<'id' | 'idToken'> =>
  reply.success && reply.type === CREDENTIAL_TYPES.GOOGLE && Boolean(reply.id && reply.idToken);

export const isPasswordCredential = (
  reply: CredentialResponse,
): reply is With<'password' | 'username'> =>
  reply.success &&
  reply.type === CREDENTIAL_TYPES.PASSWORD &&
  Boolean(reply.username && reply.password);

/** The user has closed the dialog: nothing has failed. */
export const CREDENTIAL_ERROR_MIXPANEL_IGNORE_LIST: readonly string[] = ['cancelled'];
export const CREDENTIAL_ERROR_SENTRY_IGNORE_LIST: readonly string[] = ['cancelled'];
