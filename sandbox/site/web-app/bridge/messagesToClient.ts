/**
 * Builds a catalogue of sample messages from two origins and a user, grouped under headings that
 * say what they concern. Values that several samples share are prepared first and then placed or
 * spread into the entries. Some types occur more than once, each time with a different payload, so
 * that the different forms of a message can be tried. The last group starts as bare names and is
 * mapped to messages without a payload.
 */
interface Addresses {
  /** Of the exchange. */
  own: string;
  /** Of the stand-ins for outside pages. */
  outside: string;
}

/**
 * The two fields match the parameters of sendToClient, which writes the type as "messageType".
 * JSON leaves out an undefined payload, so "APP_LOADED" would travel as
 * {"messageType":"APP_LOADED"}, whereas the first "GO_TO_HOME" would carry an empty object as its
 * payload.
 */
export interface MessageToClient {
  type: string;
  payload?: object;
}

/** A red dot of one pixel. */
const PICTURE =
  'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mP8z8DwHwAFBQIAX8jx0gAAAABJRU5ErkJggg==';

/** One example of every message that the client knows, by what it is about. */
export function messagesToClient(
  { own, outside }: Addresses,
  user: { id: number; token: string },
): Record<string, MessageToClient[]> {
  // The two notification messages carry the id as "user_id" at the top of the payload.
  // "USER_AUTHORIZED" instead nests the whole user, where the same number is called "id".
  const login = { user_id: user.id, token: user.token };
  // The name has no ending here; the message that uses it adds the MIME type "text/csv" beside it.
  const statement = { url: `${own}/downloads/statement.csv`, fileName: 'statement' };
  // One share message sends this object as it is, the other a spread copy with "social" added, so
  // the addition does not leak into the first.
  const share = { title: 'Vantu Exchange', message: 'Trade with me', url: `${own}/offers` };
  // Each call builds new objects, and the groups keep the order written here when they are listed.
  // "WEBVIEW_BACK_ENABLED" appears with three pairs of enabled and closeModal: true and false,
  // false and true, then both false.
  return {
    'Moving around': [
      { type: 'APP_LOADED' },
      { type: 'HISTORY_CHANGE', payload: { url: '/fees' } },
      { type: 'GO_TO_HOME', payload: {} },
      { type: 'GO_TO_HOME', payload: { reset: true, navigateToHome: true } },
      { type: 'GO_TO_MARKETS' },
      { type: 'WEBVIEW_BACK_ENABLED', payload: { enabled: true, closeModal: false } },
      { type: 'WEBVIEW_BACK_ENABLED', payload: { enabled: false, closeModal: true } },
      { type: 'WEBVIEW_BACK_ENABLED', payload: { enabled: false, closeModal: false } },
      { type: 'FULL_SCREEN_STATUS', payload: { isFullScreen: true } },
      { type: 'FULL_SCREEN_STATUS', payload: { isFullScreen: false } },
      { type: 'OPEN_LINK_IN_EXTERNAL_BROWSER', payload: { url: `${outside}/guide` } },
      { type: 'OPEN_QR_LOGIN_SCANNER' },
    ],
    Login: [
      { type: 'LOGIN_CLICKED', payload: { path: '/trade' } },
      { type: 'SIGNUP_CLICKED', payload: { path: '/trade', customRoute: '/account/deposit' } },
      { type: 'USER_AUTHORIZED', payload: { user } },
      { type: 'USER_AUTHORIZED', payload: { user, navigateToHome: true } },
      { type: 'LOGIN_NOTIFICATION_SUCCESS', payload: login },
      { type: 'SIGNUP_NOTIFICATION_SUCCESS', payload: login },
      { type: 'OAUTH_BUTTON_CLICKED', payload: { provider: 'google' } },
      { type: 'OAUTH_LOGOUT' },
      { type: 'LOGOUT' },
    ],
    'Theme and language': [
      { type: 'THEME_CHANGE', payload: { theme: 'indian_dark' } },
      { type: 'THEME_CHANGE', payload: { theme: 'indian_light' } },
      { type: 'LOCALE_CHANGE', payload: { locale: 'EN' } },
      { type: 'LOCALE_CHANGE', payload: { locale: 'IT' } },
    ],
    'Files and sharing': [
      { type: 'FILE_DOWNLOAD_REQUEST', payload: { ...statement, mimeType: 'text/csv' } },
      {
        type: 'IMAGE_DOWNLOAD_REQUEST',
        payload: {
          imageUrl: `${own}/pictures/story-111.jpg`,
          fileName: 'week-ahead',
          mimeType: 'image/jpeg',
        },
      },
      {
        type: 'BLOB_DOWNLOAD_REQUEST',
        payload: { data: 'symbol,size\nBTCUSD,50\n', filename: 'trades.csv' },
      },
      {
        type: 'STORE_BASE64_IMAGES_IN_MEDIA',
        payload: { fileName: 'position.png', data: `data:image/png;base64,${PICTURE}` },
      },
      { type: 'LAUNCH_REACT_NATIVE_SHARE_OPEN', payload: share },
      { type: 'LAUNCH_REACT_NATIVE_SHARE_SINGLE', payload: { ...share, social: 'whatsapp' } },
    ],
    'Codes by SMS': [
      { type: 'GET_HASH_CODE' },
      { type: 'FETCH_OTP_FROM_SMS' },
      { type: 'REMOVE_OTP_LISTENER' },
    ],
    Identity: [
      {
        type: 'LAUNCH_HYPERVERGE_SDK_KYC',
        payload: {
          workflowId: 'wf-selfie',
          transactionId: 'tx-301',
          customInputs: { uid: 'u-4711' },
          uniqueId: 'u-4711',
        },
      },
      { type: 'LAUNCH_IDFY_KYC_WEBVIEW', payload: { url: `${outside}/kyc` } },
      { type: 'LAUNCH_NATIVE_REKYC_SELFIE_VERIFICATION' },
    ],
    'Device and account': [
      { type: 'CAMERA_PERMISSION' },
      { type: 'CHECK_NOTIFICATION_PERMISSION' },
      { type: 'OPEN_APP_SETTINGS' },
      { type: 'LAUNCH_IN_APP_REVIEW' },
      { type: 'UPDATE_ORDER_POSITION' },
      { type: 'DEPOSIT_REQUEST' },
      { type: 'WITHDRAWAL_REQUEST' },
      { type: 'CONSOLE', payload: { message: 'Hello from the page' } },
      { type: 'CLEAR_CACHE' },
    ],
    'Known but without effect': [
      'APPSFLYER',
      'APPSFLYER_SET_CUSTOMER_USER_ID',
      'BIOMETRICS_MESSAGES',
      'DOWNLOAD',
      'LAUNCH_SHUFTIPRO_SDK_KYC',
      'LOGIN',
      'OAUTH_SIGNIN_RESPONSE',
      'SEND_APPS_FLYER_ID',
      'SHARE',
      'SIGNUP_NOTIFICATION_PAYLOAD',
      'USER_DETAILS',
      'VERSION',
    ].map((type) => ({ type })),
  };
}
