/*
 * Draws the renewal switch with its label, or an empty strip where renewal doesn't apply. It keeps
 * no state of its own: `renew` comes from the caller, and a change goes out through `setRenew`, so
 * the caller has to store it and pass it back.
 */
import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import Switcher from '@/components/buttons/Switcher';
import { Subtitle2 } from '@/components/text/Typography';

type Props = {
  renew: boolean;
  /** Paid packages are offered. The free one has no renewal. */
  isMultiPackages: boolean;
  disabled: boolean;
  setRenew: (isRenewed: boolean) => void;
};

export function AutoRenewal({ renew, isMultiPackages, disabled, setRenew }: Props) {
  const { t } = useTranslation();

  // The strip keeps 10px between the neighbours of the row when there is nothing to renew.
  if (!isMultiPackages) return <Gap />;
  return (
    <Row>
      <Text>{t('packages_switch')}</Text>
      <Switcher
        testID="switcher"
        accessibilityLabel={t('packages_switch')}
        value={renew}
        disabled={disabled}
        onChange={setRenew}
      />
    </Row>
  );
}

const Gap = styled.View`
  height: 10px;
`;

const Row = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  padding: 8px 16px;
  border: 1px solid ${({ theme }) => theme.colors.grayButton};
  border-radius: ${({ theme }) => theme.borderRadius16}px;
  background-color: ${({ theme }) => theme.colors.cardBackground};
`;

const Text = styled(Subtitle2)`
  max-width: 70%;
  color: ${({ theme }) => theme.colors.labelColor1};
`;
