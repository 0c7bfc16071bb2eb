/*
 * Closes a paid flow with a success message and one button. A shared flag, read when the page
 * opens, decides both the button's text and where it leads: back to the advert or to the seller's
 * list.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import { SuccessLine } from '@/adverts/afterPublication/SuccessLine';
import Button from '@/components/buttons/Button';
import { ScreenNamesEnum } from '@/config/screenNames';
import { SuccessPreviewIcon } from '@/illustrations/SuccessPreviewIcon';
import { PaidScreen } from '@/paidServices/PaidScreen';
import { openRoute } from '@/routes/openRoute';
import { useScreenParams } from '@/routes/useScreenParams';
import { isSetFromAdScreen } from '@/state/paidServices';

const { MAIN_TABS, PROFILE_TAB, MY_ADS, SUBCATEGORY_AD, PREVIEW_FINAL } = ScreenNamesEnum;

/** The last page of a paid flow if no further service is offered. */
export function PreviewFinal() {
  const { t } = useTranslation();
  const { adId } = useScreenParams(PREVIEW_FINAL);
  // read once: the press resets the flag, which would change the button's text
  const [isFromAdvert] = useState(isSetFromAdScreen);

  // The list needs no parameters, while the advert's page gets the id from this screen's route.
  const finish = () => {
    if (!isFromAdvert) {
      openRoute([MAIN_TABS, PROFILE_TAB, MY_ADS]);
      return;
    }
    // Cleared before leaving, so that the next flow doesn't inherit it. The copy in the state
    // stays true, and the text doesn't flicker.
    isSetFromAdScreen(false);
    openRoute([MAIN_TABS, PROFILE_TAB, SUBCATEGORY_AD], { id: adId });
  };

  return (
    <PaidScreen
      title="confirm"
      footer={<Button text={t(isFromAdvert ? 'go_to_ad' : 'my_ads')} onPress={finish} />}
      footerHeight={80}
    >
      <Content>
        <SuccessLine />
        <Picture>
          <SuccessPreviewIcon />
        </Picture>
      </Content>
    </PaidScreen>
  );
}

const Content = styled.View`
  flex: 1;
  padding-top: 16px;
`;

/**
 * Takes the height that the success line leaves and centres the picture in it.
 */
const Picture = styled.View`
  flex: 1;
  align-items: center;
  justify-content: center;
`;
