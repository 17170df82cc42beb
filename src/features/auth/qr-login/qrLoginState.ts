/** A login that waits for approval on another device. */
export interface QrTokenDetails {
  /** Only "NEW" can be approved. */
  status?: string;
  token?: string;
  client_ip_address?: string;
  location?: string;
  device?: string;
}

/**
 * The scanner part says what was read and which step shows; the token part says what is known of
 * the login and what is being done with it. Neither follows from the other, so whoever dispatches
 * must keep them in step.
 */
export interface QrLoginState {
  scanner: {
    /** The scanned text that is being looked up, or was a moment ago. */
    decodedValue: string;
    /**
     * The steps in their order: reading a code, asking for approval, confirming it.
     */
    screen: 'SCANNER' | 'AUTHORIZER' | 'AUTHORIZED';
  };
  token: {
    details: QrTokenDetails;
    /** `message` is the code of the failure. */
    error: { hasError: boolean; message: string };
    /**
     * `STANDBY` means that no request is under way.
     */
    status: 'STANDBY' | 'FETCHING' | 'APPROVING';
  };
}

export const INITIAL_STATE: QrLoginState = {
  scanner: { decodedValue: '', screen: 'SCANNER' },
  token: { details: {}, error: { hasError: false, message: '' }, status: 'STANDBY' },
};

export const ActionKind = {
  SET_SCANNER_SCREEN: 'SET_SCANNER_SCREEN',
  SET_SCANNER_VALUE: 'SET_SCANNER_VALUE',
  SET_TOKEN_DETAILS: 'SET_TOKEN_DETAILS',
  SET_TOKEN_ERROR: 'SET_TOKEN_ERROR',
  SET_TOKEN_STATUS: 'SET_TOKEN_STATUS',
} as const;

export const setScannerScreen = (payload: QrLoginState['scanner']['screen']) =>
  ({ type: ActionKind.SET_SCANNER_SCREEN, payload }) as const;
export const setScannerValue = (payload: string) =>
  ({ type: ActionKind.SET_SCANNER_VALUE, payload }) as const;
export const setTokenDetails = (payload: QrTokenDetails) =>
  ({ type: ActionKind.SET_TOKEN_DETAILS, payload }) as const;
/**
 * `setTokenError(false)` is enough to clear an error, as the message falls back to an empty text.
 */
export const setTokenError = (hasError: boolean, message = '') =>
  ({ type: ActionKind.SET_TOKEN_ERROR, payload: { hasError, message } }) as const;
export const setTokenStatus = (payload: QrLoginState['token']['status']) =>
  ({ type: ActionKind.SET_TOKEN_STATUS, payload }) as const;

/**
 * Derived from the creators, whose `as const` keeps each `type` literal; that lets the reducer
 * know the payload in each case. A new creator has to be added here and needs a case below.
 */
export type QrLoginAction = ReturnType<
  | typeof setScannerScreen
  | typeof setScannerValue
  | typeof setTokenDetails
  | typeof setTokenError
  | typeof setTokenStatus
>;

/**
 * Each action replaces one value and copies the rest. Setting the status to `FETCHING`, for
 * instance, keeps the old details and an old error until they are replaced by actions of their
 * own.
 */
export function qrLoginReducer(state: QrLoginState, action: QrLoginAction): QrLoginState {
  const { scanner, token } = state;
  switch (action.type) {
    case ActionKind.SET_SCANNER_SCREEN:
      return { ...state, scanner: { ...scanner, screen: action.payload } };
    case ActionKind.SET_SCANNER_VALUE:
      return { ...state, scanner: { ...scanner, decodedValue: action.payload } };
    case ActionKind.SET_TOKEN_DETAILS:
      return { ...state, token: { ...token, details: action.payload } };
    case ActionKind.SET_TOKEN_ERROR:
      return { ...state, token: { ...token, error: action.payload } };
    case ActionKind.SET_TOKEN_STATUS:
      return { ...state, token: { ...token, status: action.payload } };
    default:
      return state;
  }
}
