import { useQuery } from '@apollo/client';
import { useIsFocused } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import styled from 'styled-components/native';
import { GET_USER_WALLET_INFO } from '@/api/rest/wallet';
import SettingsItem from '@/components/rows/SettingsItem';
import { Body2 } from '@/components/text/Typography';
import { formatMoney } from '@/config/utils/formatMoney';
import { useRefetchOnScreenFocus } from '@/hooks/useRefetchOnScreenFocus';
import { ProfileCounter } from './ProfileCounter';

type Props = { title: string; handlePress: () => void; token: string };

export function WalletItem({ title, handlePress, token }: Props) {
  // the cabinet is mounted soon after the start, which needn't wait for a balance that nobody looks at
  const isSeen = useRef(false);
  const isFocused = useIsFocused();
  isSeen.current ||= isFocused;

  return (
    <SettingsItem
      title={title}
      iconName="wallet-2"
      value={isSeen.current ? <Balance token={token} /> : null}
      rightArrow
      handlePress={handlePress}
    />
  );
}

function Balance({ token }: { token: string }) {
  const { data, loading, error, refetch } = useQuery(GET_USER_WALLET_INFO, { variables: { token } });
  useRefetchOnScreenFocus(useCallback(() => void refetch().catch(() => {}), [refetch]));

  return (
    <ProfileCounter loading={loading} error={error}>
      <Amount weight="bold">{formatMoney(data?.walletResponse?.response?.cash ?? 0)}</Amount>
      <Currency weight="bold"> MDL</Currency>
    </ProfileCounter>
  );
}

const Amount = styled(Body2)`
  color: ${({ theme }) => theme.colors.blue};
`;

const Currency = styled(Body2)`
  color: ${({ theme }) => theme.colors.labelColor1};
`;
