/*
 * Shows the advertising banner in the component gallery, with one zone id and with `unknown` for
 * the failed case.
 */
import { Case } from '@/components/gallery/Case';
import { CustomAdmixerBanner } from './CustomAdmixerBanner';

const Cases = () => (
  <>
    <Case name="banner">
      <CustomAdmixerBanner admixerId="android-list-658" />
    </Case>
    <Case name="failed">
      <CustomAdmixerBanner admixerId="unknown" />
    </Case>
  </>
);

export const entry = { title: 'CustomAdmixerBanner', Cases };
