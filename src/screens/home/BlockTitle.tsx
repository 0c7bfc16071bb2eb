/*
 * Draws the translated title of a home page block, with the heading role so that screen readers
 * can announce it as one.
 */
import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import { Subtitle1 } from '@/components/text/Typography';
import { type TextKey, textOf } from '@/i18n/textOf';

export function BlockTitle({ text }: { text: TextKey }) {
  const { t } = useTranslation();
  return (
    <Title role="heading" weight="bold">
      {textOf(t, text)}
    </Title>
  );
}

const Title = styled(Subtitle1)`
  color: ${({ theme }) => theme.colors.labelColor1};
`;
