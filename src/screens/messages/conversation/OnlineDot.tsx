import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import { useDimensionScreen } from '@/hooks/useDimensionScreen';

/** Half the width of an average letter in the header's title. */
const HALF_LETTER = 4.5;

/** A dot at the end of the header's centred title. */
export function OnlineDot({ title = '' }: { title?: string }) {
  const { t } = useTranslation();
  const { width } = useDimensionScreen();

  return (
    <Dot
      accessible
      role="img"
      aria-label={t('online')}
      style={{ left: width / 2 + HALF_LETTER * title.length }}
      testID="contact-is-online"
    />
  );
}

const Dot = styled.View`
  position: absolute;
  top: 12px;
  width: 8px;
  height: 8px;
  border-radius: 4px;
  background-color: ${({ theme }) => theme.colors.green};
`;
