/*
 * Fetches the configuration as one JSON object and wraps each value, so that the reader of a value
 * chooses between flag and text.
 */
import { appFetch } from './fetch';
import { settings } from './settings';

type RemoteValue = { asBoolean(): boolean; asString(): string };

const truths = ['1', 'true', 't', 'yes', 'y', 'on'];

/**
 * Converts only when read. `true`, 1 and "Yes" give true; `null`, 0 and any other text give false.
 */
const remoteValue = (value: unknown): RemoteValue => ({
  asBoolean: () => truths.includes(String(value).toLowerCase()),
  asString: () => String(value),
});

/** All values for this installation, by key. */
export async function fetchRemoteConfig(): Promise<Record<string, RemoteValue | undefined>> {
  const response = await appFetch(`${settings.REMOTE_CONFIG_URL}/values`);
  if (!response.ok) throw new Error(`Remote configuration answered ${response.status}`);
  const values: Record<string, unknown> = await response.json();
  return Object.fromEntries(Object.entries(values).map(([key, value]) => [key, remoteValue(value)]));
}
