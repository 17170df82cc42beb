import { z } from 'zod';
import { sandboxOrigin } from '@/config/environment/servers';
import type { SessionUser } from '@/config/names/sessionUser';
import { MESSAGE_TYPE } from '@/config/shell/bridgeMessages';
import { PAGE_CONTENTS } from '@/shell/bridge/pageScripts/lookAtPage';

/** Pages often send null for what they do not have. */
const optionalText = z.string().nullish().transform(present);
const flag = z.unknown().optional().transform(Boolean);
const id = z.union([z.number(), z.string()]);
const base64OrText = z.string();
/** The local exchange answers without encryption. */
const secureAddress = z.url({ protocol: sandboxOrigin ? /^https?$/ : /^https$/ });

function present<Value>(value: Value | null | undefined) {
  return value ?? undefined;
}

/** The fields that the client reads. Broken ones count as missing; the others stay as they came. */
const sessionUser = z
  .looseObject({
    id: id.nullish().transform(present).catch(undefined),
    token: optionalText.catch(undefined),
    email: optionalText.catch(undefined),
    first_name: optionalText.catch(undefined),
    last_name: optionalText.catch(undefined),
    country: optionalText.catch(undefined),
    main_account: z.looseObject({}).nullish().transform(present).catch(undefined),
    preferences: z.looseObject({}).nullish().transform(present).catch(undefined),
  })
  .transform((user) => user as SessionUser);

const bare = <Name extends string>(name: Name) => z.object({ messageType: z.literal(name) });
const carrying = <Name extends string, Payload extends z.ZodType>(name: Name, payload: Payload) =>
  z.object({ messageType: z.literal(name), payload });

const authRequest = z.object({ path: optionalText, customRoute: optionalText });
const finishedLogin = z.object({ user_id: id, token: optionalText });
const download = z.object({
  url: optionalText,
  imageUrl: optionalText,
  fileName: z.string(),
  /** Null means a file of no known type, unlike an absent one. */
  mimeType: z.string().nullish(),
});
const kycWorkflow = z.object({
  workflowId: z.string(),
  transactionId: id,
  customInputs: z.record(z.string(), z.unknown()).nullish().transform(present),
  uniqueId: id.transform(String).nullish().transform(present),
});

/** What the web application asks of the client, in the form that the rest of this folder relies on. */
export const pageMessage = z.discriminatedUnion('messageType', [
  bare(MESSAGE_TYPE.APP_LOADED),
  carrying(MESSAGE_TYPE.PAGE_SEEN, z.object({ content: z.enum(PAGE_CONTENTS) })),
  carrying(MESSAGE_TYPE.HISTORY, z.object({ url: optionalText })),
  carrying(MESSAGE_TYPE.CONSOLE, z.unknown().optional()),

  carrying(MESSAGE_TYPE.USER_DETAILS, z.object({ user: sessionUser })),
  carrying(MESSAGE_TYPE.LOGIN_CLICKED, authRequest),
  carrying(MESSAGE_TYPE.SIGNUP_CLICKED, authRequest),
  carrying(MESSAGE_TYPE.USER_AUTHORIZED, z.object({ user: sessionUser, navigateToHome: flag })),
  carrying(MESSAGE_TYPE.LOGIN_NOTIFICATION_SUCCESS, finishedLogin),
  carrying(MESSAGE_TYPE.SIGNUP_NOTIFICATION_SUCCESS, finishedLogin),
  carrying(MESSAGE_TYPE.OAUTH_BUTTON_CLICKED, z.object({ provider: z.string() })),
  bare(MESSAGE_TYPE.OAUTH_LOGOUT),
  bare(MESSAGE_TYPE.LOGOUT),

  carrying(MESSAGE_TYPE.GO_TO_HOME, z.object({ reset: flag, navigateToHome: flag })),
  bare(MESSAGE_TYPE.GO_TO_MARKETS),
  bare(MESSAGE_TYPE.OPEN_QR_LOGIN_SCANNER),
  bare(MESSAGE_TYPE.LAUNCH_NATIVE_REKYC_SELFIE_VERIFICATION),
  carrying(MESSAGE_TYPE.OPEN_LINK_IN_EXTERNAL_BROWSER, z.object({ url: z.string() })),
  carrying(MESSAGE_TYPE.FULL_SCREEN_STATUS, z.object({ isFullScreen: flag })),
  carrying(MESSAGE_TYPE.WEBVIEW_BACK_ENABLED, z.object({ enabled: flag, closeModal: flag })),

  carrying(MESSAGE_TYPE.THEME_CHANGE, z.object({ theme: z.string() })),
  carrying(
    MESSAGE_TYPE.LOCALE_CHANGE,
    z.object({ locale: z.string().regex(/^[a-z]{2,3}([-_][a-z0-9]{2,8})*$/i) }),
  ),

  carrying(MESSAGE_TYPE.FILE_DOWNLOAD, download),
  carrying(MESSAGE_TYPE.IMAGE_DOWNLOAD, download),
  carrying(MESSAGE_TYPE.BLOB_DOWNLOAD, z.object({ data: base64OrText, filename: z.string() })),
  carrying(
    MESSAGE_TYPE.STORE_BASE64_IMAGES_IN_MEDIA,
    z.object({ data: base64OrText, fileName: z.string() }),
  ),
  carrying(MESSAGE_TYPE.LAUNCH_REACT_NATIVE_SHARE_OPEN, z.looseObject({})),
  carrying(MESSAGE_TYPE.LAUNCH_REACT_NATIVE_SHARE_SINGLE, z.looseObject({ social: z.string() })),

  bare(MESSAGE_TYPE.GET_HASH_CODE),
  bare(MESSAGE_TYPE.FETCH_OTP_FROM_SMS),
  bare(MESSAGE_TYPE.REMOVE_OTP_LISTENER),

  // A launch that cannot be read is reported like one that fails.
  carrying(MESSAGE_TYPE.LAUNCH_HYPERVERGE_SDK_KYC, kycWorkflow.optional().catch(undefined)),
  carrying(MESSAGE_TYPE.LAUNCH_IDFY_KYC_WEBVIEW, z.object({ url: secureAddress })),

  bare(MESSAGE_TYPE.CAMERA_PERMISSION),
  bare(MESSAGE_TYPE.CHECK_NOTIFICATION_PERMISSION),
  bare(MESSAGE_TYPE.OPEN_APP_SETTINGS),
  bare(MESSAGE_TYPE.LAUNCH_IN_APP_REVIEW),
  bare(MESSAGE_TYPE.CLEAR_CACHE),
  bare(MESSAGE_TYPE.UPDATE_ORDER_POSITION),
  bare(MESSAGE_TYPE.DEPOSIT_REQUEST),
  bare(MESSAGE_TYPE.WITHDRAWAL_REQUEST),
]);

export type PageMessage = z.infer<typeof pageMessage>;
export type PayloadOf<Name extends PageMessage['messageType']> =
  Extract<PageMessage, { messageType: Name }> extends { payload?: infer Payload } ? Payload : never;
