/*
 * Shows the wallet row, whose balance is mounted and therefore requested only after the screen has
 * been seen.
 */
import styled from 'styled-components/native';
import { useWalletCash } from '@/account/useWalletCash';
import SettingsItem from '@/components/rows/SettingsItem';
import { Body2 } from '@/components/text/Typography';
import { formatMoney } from '@/config/utils/formatMoney';
import { useHasBeenFocused } from '@/hooks/useHasBeenFocused';
import { ProfileCounter } from './ProfileCounter';

type Props = { title: string; handlePress: () => void };

export function WalletItem({ title, handlePress }: Props) {
  // don't load the balance at the app's start, before the user opens the cabinet
  const isSeen = useHasBeenFocused();

  return (
    <SettingsItem
      title={title}
      iconName="wallet-2"
      value={isSeen ? <Balance /> : null}
      rightArrow
      handlePress={handlePress}
    />
  );
}

/**
 * A component of its own because hooks can't be called conditionally: useWalletCash starts when
 * WalletItem first renders Balance, not when the row itself mounts. A missing cash value is shown
 * as 0 once loading has ended without an error.
 */
function Balance() {
  const { cash, loading, error } = useWalletCash();

  return (
    <ProfileCounter loading={loading} error={error}>
      <Amount weight="bold">{formatMoney(cash ?? 0)}</Amount>
      <Currency weight="bold"> MDL</Currency>
    </ProfileCounter>
  );
}

/**
 * Amount and Currency set their own colours, which override the grey of the surrounding counter
 * text.
 */
const Amount = styled(Body2)`
  color: ${({ theme }) => theme.colors.blue};
`;

const Currency = styled(Body2)`
  color: ${({ theme }) => theme.colors.labelColor1};
`;
