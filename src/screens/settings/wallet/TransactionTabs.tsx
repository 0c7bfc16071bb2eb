/*
 * Draws the top of the wallet: a header and the balance above the tabs. It receives the
 * navigator's tab bar props and passes them on to `Tabs`. The orientation sets the height of the
 * block and the layout of the balance.
 */
import type { MaterialTopTabBarProps } from '@react-navigation/material-top-tabs';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import styled from 'styled-components/native';
import Header from '@/components/screen/Header';
import { Tabs } from '@/components/tabs/Tabs';
import { useDimensionScreen } from '@/hooks/useDimensionScreen';
import { GeneralInfo } from './GeneralInfo';

/**
 * Heights of the whole block, tabs included: upright, 280 less the 50 of the tabs leaves 230 for
 * header and balance, lying 140.
 */
const HEIGHT = { upright: 280, lying: 190 };
const TABS_HEIGHT = 50;

/** The balance, and tabs for incoming and outgoing payments. */
export function TransactionTabs(bar: MaterialTopTabBarProps) {
  const { t } = useTranslation();
  const { isLandscape } = useDimensionScreen();

  return (
    <Block style={{ height: isLandscape ? HEIGHT.lying : HEIGHT.upright }}>
      <View>
        <Header pageTitle="wallet" />
        <GeneralInfo isLandscape={isLandscape} />
      </View>
      <TabsRow>
        <Tabs name={t('wallet')} {...bar} transparentBg />
      </TabsRow>
    </Block>
  );
}

const Block = styled.View`
  justify-content: space-between;
  background-color: ${({ theme }) => theme.colors.pageBackground};
`;

const TabsRow = styled.View`
  height: ${TABS_HEIGHT}px;
`;
