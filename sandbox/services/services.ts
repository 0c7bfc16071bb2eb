import type { Service } from '../server/types.ts';
import { account } from './account/account.ts';
import { adNetwork } from './adNetwork.ts';
import { bank } from './bank.ts';
import { business } from './business/business.ts';
import { content } from './content/content.ts';
import { dynamicLinks } from './dynamicLinks.ts';
import { flags } from './flags/flags.ts';
import { gateway } from './gateway/gateway.ts';
import { map } from './map/map.ts';
import { media } from './media/media.ts';
import { remoteConfig, storeVersion } from './remote.ts';
import { siblingSites } from './siblings/siblings.ts';
import { site } from './site/site.ts';
import { analytics, attribution, errors, nativeLog } from './telemetry/telemetry.ts';
import { videos } from './videos.ts';

/** Each service by the first segment of its paths. */
export const services: Record<string, Service> = {
  gateway,
  business,
  content,
  account,
  bank,
  site,
  siblings: siblingSites,
  'dynamic-links': dynamicLinks,
  media,
  map,
  flags,
  'ad-network': adNetwork,
  videos,
  'remote-config': remoteConfig,
  'store-version': storeVersion,
  analytics,
  attribution,
  'native-log': nativeLog,
  errors,
};
