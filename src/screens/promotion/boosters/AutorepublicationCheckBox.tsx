/*
 * Shows a warning and a radio button whose text depends on the number of adverts. For one advert
 * the text holds the price itself, and for several it holds a link that opens the price details.
 * The component keeps no state: the settings screen passes the checked flag and flips it in
 * onPress.
 */
import { Trans, useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import RadioButton from '@/components/buttons/RadioButton';
import { InfoIcon } from '@/components/labels/InfoIcons';
import { UniqTestIdEnum } from '@/components/testIds';
import { Caption3, Subtitle3 } from '@/components/text/Typography';
import { ScreenNamesEnum } from '@/config/screenNames';
import { openRoute } from '@/routes/openRoute';

const { REPUBLICATION_RADIO_BTN, REPUBLICATION_DETAILS_LINK } = UniqTestIdEnum.BOOSTER;

/**
 * The price is used only in the text for a single advert; with several it is ignored.
 */
type Props = {
  /** The price of one republication in lei. */
  price: number;
  checked: boolean;
  isSingleAd: boolean;
  onPress: () => void;
};

/** Offers to republish an expired advert, since its booster would end with it. */
export function AutorepublicationCheckBox({ price, checked, isSingleAd, onPress }: Props) {
  const { t } = useTranslation();
  // several adverts have different prices, so a link leads to the price list
  const [label = ''] = isSingleAd
    ? [t('booster_autorep_checkbox_text', { price })]
    : t('booster_autorep_checkbox_text_multiple').split(' <0>');
  // The radio button needs a plain string as its label, so the text for several adverts is cut
  // before its link tag: "Republish <0>prices</0>" would give "Republish". The visible text keeps
  // the link through Trans.
  const checkboxText = isSingleAd ? (
    label
  ) : (
    <Trans
      i18nKey="booster_autorep_checkbox_text_multiple"
      components={{
        0: (
          <Link
            role="link"
            onPress={() => openRoute(ScreenNamesEnum.WEB_BOOSTER_DETAILS)}
            testID={REPUBLICATION_DETAILS_LINK}
          />
        ),
      }}
    />
  );

  // Only the radio button and the link react to a press, as the text beside the button has no
  // handler of its own.
  return (
    <Box>
      <Row>
        <InfoIcon />
        <Warning>{t(isSingleAd ? 'booster_autorep_warning' : 'booster_autorep_warning_multiple')}</Warning>
      </Row>
      <Row>
        <RadioButton
          isSelected={checked}
          onPress={onPress}
          accessibilityLabel={label}
          testID={REPUBLICATION_RADIO_BTN}
        />
        <CheckboxText>{checkboxText}</CheckboxText>
      </Row>
    </Box>
  );
}

const Box = styled.View`
  gap: 12px;
  width: 100%;
  margin-top: 16px;
  padding: 12px;
  border-radius: ${({ theme }) => theme.borderRadius}px;
  background-color: ${({ theme }) => theme.colors.blue3};
`;

const Row = styled.View`
  flex-direction: row;
  align-items: center;
  gap: 12px;
`;

const Warning = styled(Caption3)`
  flex: 1;
  color: ${({ theme }) => theme.colors.labelColor1};
`;

const CheckboxText = styled(Subtitle3)`
  flex: 1;
  color: ${({ theme }) => theme.colors.labelColor1};
`;

const Link = styled(Subtitle3)`
  color: ${({ theme }) => theme.colors.blue};
`;
