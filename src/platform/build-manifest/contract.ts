export interface BuildManifest {
  /** The version of the client's scripts, such as "1.0.0". */
  jsVersion?: string;
  /** Without the project's Firebase files, touching a Firebase library ends a phone's app. */
  hasFirebase: boolean;
}
