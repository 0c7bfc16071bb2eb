/*
 * Floats a short message over the bottom of the home page. It subscribes to the reactive list of
 * slow queries, so it appears and disappears as home queries enter and leave that list, without
 * help from the parent. The failure text comes in as a prop.
 */
import { useReactiveVar } from '@apollo/client';
import { useTranslation } from 'react-i18next';
import styled, { useTheme } from 'styled-components/native';
import { slowQueries } from '@/api/client/pendingQueries';
import { Caption3 } from '@/components/text/Typography';
import { isHomeQuery } from './refresh';

/** A note over the page: answers are slow, or a refresh has failed. */
export function HomeNote({ failure }: { failure: string }) {
  const { t } = useTranslation();
  const { shadow } = useTheme();
  const isSlow = useReactiveVar(slowQueries).some(isHomeQuery);

  // Slowness goes first: while a home query is slow, the failure text waits behind that message.
  // The note ignores touches, so the page beneath stays usable.
  if (!isSlow && !failure) return null;

  return (
    <Place testID={isSlow ? 'slow-network-note' : 'home-failure-note'} pointerEvents="none">
      <Note style={{ boxShadow: shadow.shadow4px }}>
        <Text role="status">{isSlow ? t('slow_network') : failure}</Text>
      </Note>
    </Place>
  );
}

const Place = styled.View`
  position: absolute;
  bottom: 12px;
  left: 16px;
  right: 16px;
  align-items: center;
`;

const Note = styled.View`
  padding: 8px 16px;
  border-radius: ${({ theme }) => theme.borderRadius}px;
  background-color: ${({ theme }) => theme.colors.background1};
`;

const Text = styled(Caption3)`
  color: ${({ theme }) => theme.colors.labelColor1};
`;
