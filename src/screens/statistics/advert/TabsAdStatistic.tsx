import type { MaterialTopTabBarProps } from '@react-navigation/material-top-tabs';
import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import { Pressable } from '@/components/Pressable';
import Header from '@/components/screen/Header';
import { pressTab } from '@/components/tabs/pressTab';
import { Body2 } from '@/components/text/Typography';
import { textOf } from '@/i18n/textOf';

export function TabsAdStatistic({ state, descriptors, navigation }: MaterialTopTabBarProps) {
  const { t } = useTranslation();

  return (
    <>
      <Header pageTitle="ad_statistic" />
      <Row role="tablist" aria-label={t('ad_statistic')}>
        {state.routes.map((route, position) => {
          const isFocused = position === state.index;
          return (
            <Tab
              key={route.key}
              role="tab"
              aria-selected={isFocused}
              onPress={() => pressTab(navigation, route, isFocused)}
              $isFocused={isFocused}
            >
              <Label weight="medium" $isFocused={isFocused}>
                {textOf(t, descriptors[route.key]?.options.title ?? route.name)}
              </Label>
            </Tab>
          );
        })}
      </Row>
    </>
  );
}

const Row = styled.View`
  flex-direction: row;
  background-color: ${({ theme }) => theme.colors.pageBackground};
`;

const Tab = styled(Pressable)<{ $isFocused: boolean }>`
  flex: 1;
  height: 32px;
  align-items: center;
  justify-content: center;
  border-bottom-width: 2px;
  border-bottom-color: ${({ theme: { colors }, $isFocused }) =>
    $isFocused ? colors.pressableDark : colors.labelColor3};
`;

const Label = styled(Body2)<{ $isFocused: boolean }>`
  color: ${({ theme: { colors }, $isFocused }) => ($isFocused ? colors.pressableDark : colors.labelColor2)};
`;
