/*
 * Chooses what a row shows in place of its number: a spinner, a warning icon or the children.
 */
import type { ReactNode } from 'react';
import styled, { useTheme } from 'styled-components/native';
import Icon from '@/components/Icon';
import { LoadingIndicator } from '@/components/states/LoadingIndicator';
import { Body2 } from '@/components/text/Typography';

type Props = { loading: boolean; error?: object; children?: ReactNode };

/** The number in a row of the cabinet. */
export function ProfileCounter({ loading, error, children }: Props) {
  const { colors } = useTheme();

  // Loading is checked before the error, so a retry that still carries an old error shows the
  // spinner, not the warning.
  if (loading) return <EmbeddedLoadingIndicator size="small" />;
  if (error) return <Icon name="warning" size={24} color={colors.red} />;
  return <CounterText>{children}</CounterText>;
}

/**
 * Neither grows nor shrinks inside the row.
 */
const EmbeddedLoadingIndicator = styled(LoadingIndicator)`
  flex: 0 0 auto;
`;

const CounterText = styled(Body2)`
  color: ${({ theme }) => theme.colors.labelColor2};
`;
