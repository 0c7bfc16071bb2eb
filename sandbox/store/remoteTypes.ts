/** Chooses a flag's value by user, unless `flags` has a value for it. */
type Experiment = {
  key: string;
  /** The user's attribute that determines the variation. */
  hashAttribute: string;
  /** Null leaves the app with its own default. */
  variations: unknown[];
};

/** Settings that change the app without a new version. */
export type RemoteState = {
  /** Values by flag key. */
  flags: Record<string, unknown>;
  /** By flag key. */
  experiments: Record<string, Experiment>;
  remoteConfig: Record<string, unknown>;
  /** `store`: the latest version in each app store; `supported`: the oldest versions that still work. */
  versions: Record<string, unknown>;
};
