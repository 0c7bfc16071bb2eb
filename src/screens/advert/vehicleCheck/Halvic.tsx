/*
 * Draws a card that offers a report on the car, with a checklist of what the report covers and two
 * buttons. A feature flag decides if the card appears. Both buttons open the same super app screen
 * and differ only in the app name they pass, which comes from the first two entries of
 * halvicSuperAppPages.
 */
import { useFeatureValue } from '@growthbook/growthbook-react';
import { useTranslation } from 'react-i18next';
import Svg, { Path } from 'react-native-svg';
import styled from 'styled-components/native';
import { GrowthbookFeatureName } from '@/analytics/growthbook';
import SimpleButton from '@/components/buttons/SimpleButton';
import { Body2 } from '@/components/text/Typography';
import { ScreenNamesEnum } from '@/config/screenNames';
import { halvicSuperAppPages } from '@/config/superApps';
import { SuperAppLogo } from '@/illustrations/superApps/SuperAppLogo';
import { openRoute } from '@/routes/openRoute';
import { Card, CardTitle } from '../Card';

/**
 * Translation keys, listed in the order shown. Their spelling must match the translations, and
 * each must be unique, as it is also the React key.
 */
const options = [
  'arrests_bans',
  'mileage_history',
  'owners_history',
  'insurance_history',
  'characteristics',
  'averave_cost_estimate',
  'ads_history',
] as const;

/**
 * Taken by position: the first entry is for ordering and also gives the card's logo, the second is
 * the example. Swapping them in the config would swap the buttons' targets.
 */
const [mainPage, exampleReport] = halvicSuperAppPages;

const open = ({ name }: { name: string }) => openRoute(ScreenNamesEnum.SUPER_APPS_SCREEN, { appName: name });

const HalvicCheck = () => (
  <Svg width={18} height={14} viewBox="0 0 18 14" fill="none">
    <Path
      d="M2 7.5 6.5 12 16 2"
      stroke="#88BF45"
      strokeWidth={2.5}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
);

/** Offers a report on the car's history by a sibling service. */
export function Halvic() {
  const { t } = useTranslation();
  // The fallback is false, so the card stays hidden while the flag has no value. Both hooks run
  // before the early return, which keeps their order the same when the flag changes.
  const isEnabled = useFeatureValue<boolean>(GrowthbookFeatureName.adPageHalvicBlock, false);
  if (!isEnabled) return null;

  return (
    <Card testID="ad-vehicle-check">
      <SuperAppLogo logo={mainPage.logo} />
      <Title weight="medium">{t('auto_report')}</Title>
      <Description>{t('full_auto_report')}</Description>
      {options.map((key) => (
        <Option key={key}>
          <HalvicCheck />
          <OptionText>{t(key)}</OptionText>
        </Option>
      ))}
      <Actions>
        <SimpleButton type="primary" text={t('order_report')} onPress={() => open(mainPage)} />
        <SimpleButton type="tertiary" text={t('view_report_example')} onPress={() => open(exampleReport)} />
      </Actions>
    </Card>
  );
}

const Title = styled(CardTitle)`
  margin-top: 12px;
`;

const Description = styled(Body2)`
  margin: 4px 0 8px;
  color: ${({ theme }) => theme.colors.labelColor2};
`;

const Option = styled.View`
  flex-direction: row;
  align-items: center;
  gap: 12px;
  margin-top: 8px;
`;

/**
 * Lets a long text wrap beside the check mark instead of running out of the card.
 */
const OptionText = styled(Body2)`
  flex-shrink: 1;
  color: ${({ theme }) => theme.colors.labelColor1};
`;

/**
 * The fixed height includes the gap: 92 less 12 leaves 80 for the two buttons, so another button
 * needs a larger height.
 */
const Actions = styled.View`
  gap: 12px;
  height: 92px;
  margin-top: 16px;
`;
