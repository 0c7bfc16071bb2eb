import { useTranslation } from 'react-i18next';
import styled, { useTheme } from 'styled-components/native';
import { useWalletCash } from '@/account/useWalletCash';
import Icon from '@/components/Icon';
import { Pressable } from '@/components/Pressable';
import { LoadingIndicator } from '@/components/states/LoadingIndicator';
import { Headline6, Subtitle2 } from '@/components/text/Typography';
import { ScreenNamesEnum } from '@/config/screenNames';
import { formatMoney } from '@/config/utils/formatMoney';
import { openRoute } from '@/routes/openRoute';

/** The wallet's balance. A press opens the cards for a top-up. */
export function GeneralInfo({ isLandscape }: { isLandscape: boolean }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { cash, loading } = useWalletCash();

  return (
    <Block $isLandscape={isLandscape}>
      {loading ? (
        <LoadingIndicator size="large" />
      ) : (
        <Card
          $isLandscape={isLandscape}
          pressedOpacity={0.65}
          onPress={() => openRoute(ScreenNamesEnum.MY_CREDIT_CARDS)}
          testID="wallet-balance"
        >
          {!isLandscape && <Icon name="wallet-1" size={34} color={colors.labelColor1} />}
          <Balance>
            {/* no number is better than a wrong one */}
            {cash == null ? (
              <Icon name="warning" size={20} color={colors.red} aria-label={t('error')} />
            ) : (
              <Sum>{formatMoney(cash)}</Sum>
            )}
            {' MDL'}
          </Balance>
          <TopUp>{t('replenish_account')}</TopUp>
        </Card>
      )}
    </Block>
  );
}

const Block = styled.View<{ $isLandscape: boolean }>`
  align-items: center;
  justify-content: ${({ $isLandscape }) => ($isLandscape ? 'flex-start' : 'center')};
  height: ${({ $isLandscape }) => ($isLandscape ? 50 : 130)}px;
`;

const Card = styled(Pressable)<{ $isLandscape: boolean }>`
  align-items: center;
  justify-content: center;
  height: ${({ $isLandscape }) => ($isLandscape ? 60 : 120)}px;
  padding: 0 24px;
`;

const Balance = styled(Headline6)`
  color: ${({ theme }) => theme.colors.labelColor1};
`;

const Sum = styled(Headline6)`
  color: ${({ theme }) => theme.colors.blue};
`;

const TopUp = styled(Subtitle2)`
  color: ${({ theme }) => theme.colors.blue};
`;
