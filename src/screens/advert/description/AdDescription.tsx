import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import { ExpandableBody } from '@/components/text/ExpandableBody';
import { Body1 } from '@/components/text/Typography';
import { Card, CardTitle } from '../Card';

const LINES = 8;

/** The seller's description, collapsed if it is long. */
export function AdDescription({ description }: { description: string }) {
  const { t } = useTranslation();
  if (!description.trim()) return null;

  return (
    <Card testID="ad-description">
      <CardTitle weight="medium">{t('description')}</CardTitle>
      <ExpandableBody
        key={description}
        descriptionText={description}
        minNumberOfLines={LINES}
        DescriptionWrapper={Text}
      />
    </Card>
  );
}

const Text = styled(Body1)<{ isLink?: boolean }>`
  max-width: 100%;
  color: ${({ theme, isLink }) => (isLink ? theme.colors.blue : theme.colors.labelColor1)};
`;
