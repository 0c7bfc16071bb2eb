/*
 * Posts named events with their values to the attribution service.
 */
import { post } from './post';
import { settings } from './settings';

export const attribution = {
  logEvent: (name: string, values: Record<string, unknown>) =>
    post(`${settings.ATTRIBUTION_URL}/events`, { name, values }),
};
