export interface BuildManifest {
  /** The version of the client's scripts, such as "1.0.0". */
  jsVersion?: string;
}
