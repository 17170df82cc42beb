/** Rooms in the order in which they may know each other: a room imports from rooms above it only. */
const ROOMS = [
  'platform',
  'config',
  'calculations',
  'data/api',
  'data/socket',
  'design-system',
  'shell/services',
  'shell/bridge',
  'shell/device',
  'shell/navigation',
  'shell/status',
  'features/bindings',
  'features/auth',
  'features/kyc',
  'features/account',
  'features/markets',
  'features/home',
  'features/trade',
  'features/web-host',
  'root',
];

const direction = ROOMS.slice(0, -1).map((room, position) => ({
  name: `${room}-looks-up`,
  comment: `${room} may not import from rooms after it; call a handler from its ports.ts instead`,
  severity: 'error',
  from: { path: `^src/${room}/` },
  to: { path: ROOMS.slice(position + 1).map((later) => `^src/${later}/`) },
}));

/** What starts the client, what code from outside takes, and what only phones load. */
const ENTRANCES = [
  '^index\\.ts$',
  '^src/(calculations|config|design-system|features)/.*index\\.ts$',
  '^src/(features/bindings/|root/screens\\.ts$)',
  '\\.native\\.tsx?$',
];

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
      from: { path: '^src/(?:features/)?([^/]+)/' },
      to: {
        path: '^src/features/[^/]+/[^/]+/',
        pathNot: '^src/features/$1/',
      },
    },
    {
      name: 'not-through-gathering-modules',
      comment:
        'import from the file that defines the thing: what gathers names is for code from outside',
      severity: 'error',
      from: { path: '^(index\\.ts|src/)', pathNot: '^src/features/bindings/' },
      to: {
        path: '^src/(features/bindings/|root/screens\\.ts$|(calculations|config|config/constants)/index\\.ts$)',
      },
    },
    {
      name: 'nobody-needs-it',
      comment:
        'nothing imports or gathers this file: list it in a gathering module if others may count on it, or delete it',
      severity: 'error',
      from: { path: ENTRANCES },
      to: {
        path: '^src/',
        pathNot: [
          ...ENTRANCES,
          '\\.test\\.tsx?$',
          '/testing/',
          '\\.d\\.ts$',
          '\\.(android|ios)\\.tsx?$',
        ],
        reachable: false,
      },
    },
    {
      name: 'vendor-libraries-behind-platform',
      comment: 'device libraries and vendor SDKs are reached through platform/<service>',
      severity: 'error',
      from: { path: '^src/', pathNot: ['^src/platform/', '\\.test\\.tsx?$'] },
      to: {
        path: [
          'node_modules/(react-native-(appsflyer|blob-util|credentials-manager|hyperkyc-sdk|in-app-review|keyboard-controller|mmkv|moengage|otp-verify|permissions|share|webview)|expo-(apple-authentication|camera|clipboard|constants|navigation-bar|secure-store|splash-screen)|mixpanel-react-native)/',
          'node_modules/@(notifee|react-native-async-storage|react-native-community|react-native-firebase|react-native-google-signin|sentry)/',
        ],
      },
    },
    {
      name: 'single-helpers',
      comment:
        "import each helper from its own path, as in 'es-toolkit/array/keyBy': the whole library is heavy",
      severity: 'error',
      from: { path: '^src/' },
      to: { path: 'node_modules/es-toolkit/.*index\\.' },
    },
    {
      name: 'client-without-tools',
      comment: 'sandbox, journeys, the imitated phone and scripts never become part of the client',
      severity: 'error',
      from: { path: '^(index\\.ts|src/)' },
      to: { path: '^(sandbox|journeys|phone|scripts)/' },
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
