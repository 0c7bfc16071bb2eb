import { isPackageActive } from '@/adverts/activePackage';
import { Ad_State } from '@/config/schemaTypes';
import type { OfferedPackage } from '../load/fetchForm';
import type { SavedAdvert } from './onComplitedUpsertAd';

type Saved = Pick<SavedAdvert, 'state' | 'package'>;

/** Whether the server has saved the advert without the chosen package, because it is no longer sold. */
export function isPackageLeftOut(saved: Saved, packages: OfferedPackage[], chosenId?: string) {
  const chosen = packages.find(({ id }) => id === chosenId);
  // an advert in moderation may get its package later
  if (!chosen || saved.state === Ad_State.AdStatePreModeration) return false;
  return saved.package?.name !== chosen.alias && !isPackageActive(saved.package);
}
