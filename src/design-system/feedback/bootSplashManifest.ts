/** What the system shows before the first frame of the client. */
export const bootSplashManifest = {
  background: '#191A1F',
  /** In layout points. */
  logo: { width: 100, height: 100 },
};
