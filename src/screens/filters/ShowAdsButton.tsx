import Animated, { FadeInDown } from 'react-native-reanimated';
import styled from 'styled-components/native';
import SimpleButton from '@/components/SimpleButton';
import { UniqTestIdEnum } from '@/components/testIds';
import type { useGetAdsCounter } from './useGetAdsCounter';

const APPEARS_AFTER = 1000;

export const ShowAdsButton = ({
  adsCount,
  counterLoading,
  handleNavigateToAds,
}: ReturnType<typeof useGetAdsCounter>) => (
  <Bar entering={FadeInDown.delay(APPEARS_AFTER)}>
    <SimpleButton
      type="primary"
      testID={UniqTestIdEnum.FILTERS.SHOW_ADS_BUTTON}
      text={counterLoading ? '' : adsCount}
      loading={counterLoading}
      onPress={handleNavigateToAds}
    />
  </Bar>
);

const Bar = styled(Animated.View)`
  flex-direction: row;
  width: 100%;
  padding: 8px 12px;
  background-color: ${({ theme }) => theme.colors.background2};
`;
