import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import { Body2 } from '@/components/text/Typography';

/** Tells the user that the network is slow and the app is still waiting for an outcome. */
export function LateNote() {
  const { t } = useTranslation();

  return <Note role="status">{t('slow_network')}</Note>;
}

const Note = styled(Body2)`
  padding: 8px 16px 16px;
  text-align: center;
  color: ${({ theme }) => theme.colors.labelColor2};
`;
