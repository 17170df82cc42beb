module.exports = async () => {
  // Jest's own modules cannot load this one. Its workers inherit the environment.
  const { findChromium } = await import('../scripts/setup/chromium.mjs');
  process.env.CHROMIUM_PATH = findChromium() ?? '';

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
