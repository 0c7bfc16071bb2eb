/** Decides a flag's value by the person, as long as the flag has no value of its own. */
type Experiment = {
  key: string;
  /** The attribute of the person that always gives the same variation. */
  hashAttribute: string;
  /** Null leaves the app with its own default. */
  variations: unknown[];
};

/** What the app can be told from afar, without a new version. */
export type RemoteState = {
  /** Values by flag key. */
  flags: Record<string, unknown>;
  /** By the key of the flag they decide. */
  experiments: Record<string, Experiment>;
  remoteConfig: Record<string, unknown>;
  /** `store`: what each app store offers; `supported`: the oldest versions that may still be used. */
  versions: Record<string, unknown>;
};
