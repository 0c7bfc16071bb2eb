/*
 * Phones always ask `fetchStoreVersion`, while browsers may use a stored answer.
 */
import { fetchStoreVersion } from './appStore';

export const checkStoreVersion = fetchStoreVersion;
