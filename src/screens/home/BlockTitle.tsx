import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import { Subtitle1 } from '@/components/Typography';

export function BlockTitle({ text }: { text: string }) {
  const { t } = useTranslation();
  return (
    <Title role="heading" weight="bold">
      {t(text)}
    </Title>
  );
}

const Title = styled(Subtitle1)`
  color: ${({ theme }) => theme.colors.labelColor1};
`;
