/*
 * Shows the offer to turn on automatic republication for one advert. The hook supplies the
 * advert's id and the handlers for the two answers, and `ServiceOffer` lays out the picture, texts
 * and buttons.
 */
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { UniqTestIdEnum } from '@/components/testIds';
import { ServiceOffer } from '@/paidServices/ServiceOffer';
import { lightImpact } from '@/platform/haptics';
import { RepubIndicator } from './RepubIndicator';
import { useAutoRepublicationPreview } from './useAutoRepublicationPreview';

const { GO_TO_AUTOREPUBLISH, NOT_NOW } = UniqTestIdEnum.AUTOREPUBLISH;

/** Offers automatic republication after an advert was saved or another service was bought. */
export function AutoRepublicationPreview() {
  const { t } = useTranslation();
  const { adId, goToAutoRepublication, onPressNotNow } = useAutoRepublicationPreview();
  // The empty list keeps the tap to the mount, so a later render doesn't repeat it. `lightImpact`
  // is passed as the effect itself, without arguments.
  useEffect(lightImpact, []);

  return (
    <ServiceOffer
      adId={adId}
      header="set_auto_republication"
      title="autorepublicator"
      picture={<RepubIndicator />}
      description={t('autorepublicator_description')}
      benefits={['autorepublicator_key_one', 'autorepublicator_key_two', 'autorepublicator_key_three']}
      accept={{ text: 'set_auto_republication', onPress: goToAutoRepublication, testID: GO_TO_AUTOREPUBLISH }}
      refuse={{ text: 'not_now', onPress: onPressNotNow, testID: NOT_NOW }}
    />
  );
}
