/*
 * Draws the round plus button in the middle of the tab bar, and puts a caption below it when a
 * GrowthBook feature is on. A press is passed to the owner only if it is not the second half of a
 * double press.
 */
import { useFeatureValue } from '@growthbook/growthbook-react';
import { useTranslation } from 'react-i18next';
import styled, { useTheme } from 'styled-components/native';
import { GrowthbookFeatureName } from '@/analytics/growthbook';
import Icon from '@/components/Icon';
import { Pressable } from '@/components/Pressable';
import { TestIdsEnum } from '@/components/testIds';
import { Caption1 } from '@/components/text/Typography';
import { isSecondOfDoublePress } from '@/platform/pressHistory';

export function CreateAdButton({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // False is the fallback, so the button stands alone while the feature has no value.
  const withCaption = useFeatureValue<boolean>(GrowthbookFeatureName.callAction, false);

  // the button right above it opens the results of a search, and may have been pressed twice
  const press = () => {
    if (!isSecondOfDoublePress()) onPress();
  };

  const button = (
    <Circle testID={TestIdsEnum.NAV_TAB_CREATE_AD_BUTTON} aria-label={t('publication')} onPress={press}>
      <Icon name="plus" size={20} color={colors.white} />
    </Circle>
  );
  if (!withCaption) return button;

  return (
    <Column>
      {button}
      <Caption weight="medium">{t('publication')}</Caption>
    </Column>
  );
}

/**
 * The circle is smaller than a comfortable target, so hitSlop widens it: 30 plus 7 on both sides
 * is 44 across, and 30 plus 10 above and below is 50 high.
 */
const Circle = styled(Pressable).attrs({
  hitSlop: { top: 10, bottom: 10, left: 7, right: 7 },
})`
  width: 30px;
  height: 30px;
  margin: 0 6px;
  align-items: center;
  justify-content: center;
  border-radius: 15px;
  background-color: ${({ theme }) => theme.colors.blue};
`;

const Column = styled.View`
  align-items: center;
  gap: 4px;
  margin-top: 4px;
`;

const Caption = styled(Caption1)`
  color: ${({ theme }) => theme.colors.labelColor3};
`;
