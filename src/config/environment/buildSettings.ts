/**
 * The settings of this build, documented in `.env.sample`. The bundler writes a value into the code
 * only where `process.env.EXPO_PUBLIC_…` stands in full, so each name stands here, once.
 */
export const buildSettings = {
  environment: text(process.env.EXPO_PUBLIC_ENV),
  /** Only a plain "false" makes a development build, so that a forgotten setting cannot. */
  isProductionBuild: text(process.env.EXPO_PUBLIC_PRODUCTION_BUILD) !== 'false',
  sandbox: site(process.env.EXPO_PUBLIC_SANDBOX),
  networkLogger: flag(process.env.EXPO_PUBLIC_NETWORK_LOGGER),
  queryInspector: flag(process.env.EXPO_PUBLIC_QUERY_INSPECTOR),
  desktopDebugger: flag(process.env.EXPO_PUBLIC_DESKTOP_DEBUGGER),
  analyticsLogger: flag(process.env.EXPO_PUBLIC_ANALYTICS_LOGGER),

  servers: {
    india: {
      web: site(process.env.EXPO_PUBLIC_IND_PRODUCTION_WEB),
      api: site(process.env.EXPO_PUBLIC_IND_PRODUCTION_API),
      socket: site(process.env.EXPO_PUBLIC_IND_PRODUCTION_SOCKET),
      socketV2: site(process.env.EXPO_PUBLIC_IND_PRODUCTION_SOCKET_V2),
    },
    indiaTestnet: {
      web: site(process.env.EXPO_PUBLIC_IND_TESTNET_WEB),
      api: site(process.env.EXPO_PUBLIC_IND_TESTNET_API),
      socket: site(process.env.EXPO_PUBLIC_IND_TESTNET_SOCKET),
      socketV2: site(process.env.EXPO_PUBLIC_IND_TESTNET_SOCKET_V2),
    },
    indiaDevnet: {
      web: site(process.env.EXPO_PUBLIC_IND_DEVNET_WEB),
      api: site(process.env.EXPO_PUBLIC_IND_DEVNET_API),
      socket: site(process.env.EXPO_PUBLIC_IND_DEVNET_SOCKET),
      socketV2: site(process.env.EXPO_PUBLIC_IND_DEVNET_SOCKET_V2),
    },
    indiaAlphaDevnet: {
      web: site(process.env.EXPO_PUBLIC_IND_ALPHA_DEVNET_WEB),
      api: site(process.env.EXPO_PUBLIC_IND_ALPHA_DEVNET_API),
      socket: site(process.env.EXPO_PUBLIC_IND_ALPHA_DEVNET_SOCKET),
      socketV2: site(process.env.EXPO_PUBLIC_IND_ALPHA_DEVNET_SOCKET_V2),
    },
    indiaDevnetAuto: {
      web: site(process.env.EXPO_PUBLIC_IND_DEVNET_AUTO_WEB),
      api: site(process.env.EXPO_PUBLIC_IND_DEVNET_AUTO_API),
      socket: site(process.env.EXPO_PUBLIC_IND_DEVNET_AUTO_SOCKET),
      socketV2: site(process.env.EXPO_PUBLIC_IND_DEVNET_AUTO_SOCKET_V2),
    },
    indiaSigmaDevnet: {
      web: site(process.env.EXPO_PUBLIC_IND_SIGMA_DEVNET_WEB),
      api: site(process.env.EXPO_PUBLIC_IND_SIGMA_DEVNET_API),
      socket: site(process.env.EXPO_PUBLIC_IND_SIGMA_DEVNET_SOCKET),
    },
    global: {
      web: site(process.env.EXPO_PUBLIC_GLOBAL_PRODUCTION_WEB),
      api: site(process.env.EXPO_PUBLIC_GLOBAL_PRODUCTION_API),
      socket: site(process.env.EXPO_PUBLIC_GLOBAL_PRODUCTION_SOCKET),
      socketV2: site(process.env.EXPO_PUBLIC_GLOBAL_PRODUCTION_SOCKET_V2),
    },
    globalTestnet: {
      web: site(process.env.EXPO_PUBLIC_GLOBAL_TESTNET_WEB),
      api: site(process.env.EXPO_PUBLIC_GLOBAL_TESTNET_API),
      socket: site(process.env.EXPO_PUBLIC_GLOBAL_TESTNET_SOCKET),
      socketV2: site(process.env.EXPO_PUBLIC_GLOBAL_TESTNET_SOCKET_V2),
    },
    globalDevnet: {
      web: site(process.env.EXPO_PUBLIC_GLOBAL_DEVNET_WEB),
      api: site(process.env.EXPO_PUBLIC_GLOBAL_DEVNET_API),
      socket: site(process.env.EXPO_PUBLIC_GLOBAL_DEVNET_SOCKET),
      socketV2: site(process.env.EXPO_PUBLIC_GLOBAL_DEVNET_SOCKET_V2),
    },
    // Servers of their own for one purpose; the rest they share with another environment.
    indiaBetaWeb: site(process.env.EXPO_PUBLIC_IND_BETA_WEB),
    indiaDemoWeb: site(process.env.EXPO_PUBLIC_IND_DEMO_WEB),
    zetaWeb: site(process.env.EXPO_PUBLIC_IND_ZETA_WEB),
    globalBetaApi: site(process.env.EXPO_PUBLIC_GLOBAL_BETA_API),
  },

  sites: {
    staticFiles: site(process.env.EXPO_PUBLIC_STATIC_SITE),
    staticPages: site(process.env.EXPO_PUBLIC_STATIC_PAGES_SITE),
    global: site(process.env.EXPO_PUBLIC_GLOBAL_SITE),
    india: site(process.env.EXPO_PUBLIC_INDIA_SITE),
    guides: site(process.env.EXPO_PUBLIC_GUIDES_SITE),
    community: site(process.env.EXPO_PUBLIC_COMMUNITY_SITE),
    assistant: site(process.env.EXPO_PUBLIC_ASSISTANT_SITE),
    assistantDevelopment: site(process.env.EXPO_PUBLIC_ASSISTANT_DEVELOPMENT_SITE),
    chat: site(process.env.EXPO_PUBLIC_CHATWOOT_SITE),
    googleApi: site(process.env.EXPO_PUBLIC_GOOGLE_API),
  },

  pages: {
    apiDocs: text(process.env.EXPO_PUBLIC_API_DOCS_PAGE),
    platformStatus: text(process.env.EXPO_PUBLIC_STATUS_PAGE),
    youtube: text(process.env.EXPO_PUBLIC_YOUTUBE_PAGE),
    ccxt: text(process.env.EXPO_PUBLIC_CCXT_PAGE),
    restClient: text(process.env.EXPO_PUBLIC_REST_CLIENT_PAGE),
  },

  complianceEmail: text(process.env.EXPO_PUBLIC_COMPLIANCE_EMAIL),
  referralCode: text(process.env.EXPO_PUBLIC_REFERRAL_CODE),
  googleWebClientId: {
    production: text(process.env.EXPO_PUBLIC_GOOGLE_WEB_CLIENT_ID),
    development: text(process.env.EXPO_PUBLIC_GOOGLE_WEB_CLIENT_ID_DEVELOPMENT),
  },
  googleIosClientId: text(process.env.EXPO_PUBLIC_GOOGLE_IOS_CLIENT_ID),
  recaptchaSiteKey: {
    production: text(process.env.EXPO_PUBLIC_RECAPTCHA_SITE_KEY),
    development: text(process.env.EXPO_PUBLIC_RECAPTCHA_SITE_KEY_DEVELOPMENT),
  },

  sentryDsn: text(process.env.EXPO_PUBLIC_SENTRY_DSN),
  mixpanelToken: {
    india: {
      production: text(process.env.EXPO_PUBLIC_MIXPANEL_TOKEN),
      development: text(process.env.EXPO_PUBLIC_MIXPANEL_TOKEN_DEVELOPMENT),
    },
    global: {
      production: text(process.env.EXPO_PUBLIC_MIXPANEL_TOKEN_GLOBAL),
      development: text(process.env.EXPO_PUBLIC_MIXPANEL_TOKEN_GLOBAL_DEVELOPMENT),
    },
  },
  appsflyerKey: text(process.env.EXPO_PUBLIC_APPSFLYER_KEY),
  appleAppId: text(process.env.EXPO_PUBLIC_APPLE_APP_ID),
  moengageAppId: text(process.env.EXPO_PUBLIC_MOENGAGE_APP_ID),
  hyperverge: {
    production: {
      APP_ID: text(process.env.EXPO_PUBLIC_HYPERVERGE_APP_ID),
      APP_KEY: text(process.env.EXPO_PUBLIC_HYPERVERGE_APP_KEY),
    },
    development: {
      APP_ID: text(process.env.EXPO_PUBLIC_HYPERVERGE_APP_ID_DEVELOPMENT),
      APP_KEY: text(process.env.EXPO_PUBLIC_HYPERVERGE_APP_KEY_DEVELOPMENT),
    },
    devnetAuto: {
      APP_ID: text(process.env.EXPO_PUBLIC_HYPERVERGE_APP_ID_AUTO),
      APP_KEY: text(process.env.EXPO_PUBLIC_HYPERVERGE_APP_KEY_AUTO),
    },
  },
  bureauCredentialId: {
    production: text(process.env.EXPO_PUBLIC_BUREAU_CREDENTIAL_ID),
    development: text(process.env.EXPO_PUBLIC_BUREAU_CREDENTIAL_ID_DEVELOPMENT),
  },
  chatwootToken: {
    production: text(process.env.EXPO_PUBLIC_CHATWOOT_TOKEN),
    development: text(process.env.EXPO_PUBLIC_CHATWOOT_TOKEN_DEVELOPMENT),
  },
};

/**
 * Turns an unset variable into an empty string and cuts blanks at both ends, so that a setting of
 * blanks counts as absent. Readers therefore fall back with `||`, as `buildSettings.environment ||
 * DEFAULT_ENV` does; `??` would keep the empty string. The trimming matters for exact comparisons:
 * " ind_devnet " becomes "ind_devnet" and is found among the environment names, and " false "
 * still makes a development build. It must remain a function declaration, as do the two helpers
 * below: `buildSettings` calls them further up while the module loads, where a `const` arrow
 * function would not yet be initialised.
 */
function text(value: string | undefined): string {
  return value?.trim() ?? '';
}

/**
 * True for "true" alone, after trimming. "TRUE", "1", "yes" and an unset variable give false, so a
 * forgotten switch stays off. `isProductionBuild` does not use this helper because its default is
 * the opposite: there an unset variable has to give true, and so does "False", since the
 * comparison is case-sensitive. For the network logger, the query inspector and the desktop
 * debugger the result is a starting value, which the stored developer options replace in a
 * development build; `analyticsLogger` is not among those options.
 */
function flag(value: string | undefined): boolean {
  return text(value) === 'true';
}

/** The address of a host, ready to have a path appended. */
function site(value: string | undefined): string {
  return text(value).replace(/\/+$/, '');
}
