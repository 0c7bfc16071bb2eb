/*
 * Fills the common service offer with the texts, picture and benefits of the booster, and leaves
 * the state and both actions to useBoosterPreview.
 */
import { Trans } from 'react-i18next';
import { UniqTestIdEnum } from '@/components/testIds';
import { Subtitle2 } from '@/components/text/Typography';
import { BoosterIcon } from '@/illustrations/BoosterIcon';
import { ServiceOffer } from '@/paidServices/ServiceOffer';
import { useBoosterPreview } from './useBoosterPreview';

const { SET_BOOSTER_PREVIEW, GO_TO_AD } = UniqTestIdEnum.BOOSTER;

/** Offers a booster after an advert was saved or another service was bought. */
export function BoosterPreview() {
  // The two actions are taken out and the rest is passed on as it is. It is spread first, so the
  // props written below override any of the same name.
  const { turnOn, goToAdvert, ...state } = useBoosterPreview();

  return (
    <ServiceOffer
      {...state}
      header="booster"
      title="my_ads_booster"
      picture={<BoosterIcon />}
      description={
        <Trans i18nKey="booster_preview_description" components={{ 1: <Subtitle2 weight="bold" /> }} />
      }
      benefits={['booster_key_one', 'booster_key_two', 'booster_key_three']}
      benefitHeight={44}
      benefitsMargin={24}
      accept={{ text: 'turn_on', onPress: turnOn, testID: SET_BOOSTER_PREVIEW }}
      refuse={{ text: 'go_to_ad', onPress: goToAdvert, testID: GO_TO_AD }}
    />
  );
}
