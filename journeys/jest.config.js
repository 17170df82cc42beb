const BUILD = `node -e "import('./scripts/setup/exportClient.mjs').then((m) => m.exportBrowserClient())"`;

module.exports = async () => {
  // Jest's own modules cannot load this one. Its workers inherit the environment.
  const { findChromium } = await import('../scripts/setup/chromium.mjs');
  process.env.CHROMIUM_PATH = findChromium() ?? '';
  const { browserClientDir, isBuilt } = await import('../scripts/setup/exportClient.mjs');
  if (!isBuilt(browserClientDir)) {
    throw new Error(
      `The client in ${browserClientDir} is missing or old. Build it first:\n${BUILD}`,
    );
  }

  return {
    rootDir: '..',
    testEnvironment: 'node',
    testMatch: ['<rootDir>/journeys/**/*.journey.ts'],
    transform: { '\\.[jt]sx?$': 'babel-jest' },
    testTimeout: 60_000,
    maxWorkers: 3,
    // A journey that fails may leave its browser open, which would keep the run from ending.
    forceExit: true,
  };
};
