/** Rooms in the order in which they may know each other: a room imports from rooms above it only. */
const ROOMS = [
  ['platform', 'platform'],
  ['config', 'modules/app/src/config'],
  ['calculations', 'modules/app/src/calculations'],
  ['api', 'modules/app/src/api'],
  ['socket', 'modules/app/src/socket'],
  ['services', 'src/services'],
  ['bridge', 'src/bridge'],
  ['design-system', 'modules/app/src/design-system'],
  ['device', 'src/device'],
  ['navigation', 'src/navigation'],
  ['status', 'src/status'],
  ['bindings', 'modules/app/src/bindings'],
  ['auth', 'modules/app/src/auth'],
  ['kyc', 'modules/app/src/kyc'],
  ['account', 'modules/app/src/account'],
  ['markets', 'modules/app/src/markets'],
  ['home', 'modules/app/src/home'],
  ['trade', 'modules/app/src/trade'],
  ['web-host', 'src/web-host'],
  ['root', 'src/root'],
];

const FEATURES = ['auth', 'kyc', 'account', 'markets', 'home', 'trade'];

const direction = ROOMS.slice(0, -1).map(([name, folder], position) => ({
  name: `${name}-looks-up`,
  comment: `${name} may not import from rooms after it; call a handler from its ports.ts instead`,
  severity: 'error',
  from: { path: `^${folder}/` },
  to: { path: ROOMS.slice(position + 1).map(([, later]) => `^${later}/`) },
}));

module.exports = {
  forbidden: [
    ...direction,
    {
      name: 'no-circular',
      severity: 'error',
      from: {},
      to: { circular: true },
    },
    {
      name: 'feature-insides',
      comment: 'what a feature offers to others lies at the top of its folder',
      severity: 'error',
      from: { path: `^(modules/app/src|src)/([^/]+)/` },
      to: {
        path: `^modules/app/src/(${FEATURES.join('|')})/[^/]+/`,
        pathNot: '^$1/$2/',
      },
    },
    {
      name: 'vendor-libraries-behind-platform',
      comment: 'device libraries and vendor SDKs are reached through platform/<service>',
      severity: 'error',
      from: { path: '^(src|modules)/', pathNot: '\\.test\\.tsx?$' },
      to: {
        path: [
          'node_modules/(react-native-(appsflyer|blob-util|hyperkyc-sdk|in-app-review|keyboard-controller|mmkv|moengage|otp-verify|permissions|share|webview)|expo-(constants|navigation-bar|secure-store|splash-screen)|mixpanel-react-native)/',
          'node_modules/@(notifee|react-native-async-storage|react-native-community|react-native-firebase|react-native-google-signin|sentry)/',
        ],
      },
    },
    {
      name: 'client-without-tools',
      comment: 'the sandbox, the journeys and the scripts never become part of the client',
      severity: 'error',
      from: { path: '^(index\\.ts|src|modules|platform)' },
      to: { path: '^(sandbox|journeys|scripts)/' },
    },
    {
      name: 'not-resolvable',
      severity: 'error',
      from: {},
      // Pictures are found by the bundler, which picks the file for the screen's sharpness.
      to: { couldNotResolve: true, pathNot: '\\.png$' },
    },
  ],
  options: {
    doNotFollow: { path: 'node_modules' },
    exclude: { path: '^(dist|build|android|ios)/' },
    tsPreCompilationDeps: true,
    tsConfig: { fileName: 'tsconfig.json' },
    enhancedResolveOptions: {
      extensions: ['.ts', '.tsx', '.js', '.json'],
      conditionNames: ['import', 'require', 'node', 'default', 'types'],
      exportsFields: ['exports'],
    },
  },
};
