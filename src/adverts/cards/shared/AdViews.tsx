import { useTranslation } from 'react-i18next';
import styled, { useTheme } from 'styled-components/native';
import Icon from '@/components/Icon';
import { Caption1 } from '@/components/text/Typography';
import { useDimensionScreen } from '@/hooks/useDimensionScreen';

type AdViewsProps = { viewsCounter?: number | null; date?: string; clockSize?: number };

/** An own advert's view count and publication date. */
export function AdViews({ viewsCounter, date, clockSize = 16 }: AdViewsProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { isSmall } = useDimensionScreen();

  return (
    <Line $isNarrow={isSmall}>
      <Icon name="eye_hidden_visible" size={16} color={colors.labelColor2} />
      <Views role="img" aria-label={`${t('as_option_views')}: ${viewsCounter ?? 0}`} $isNarrow={isSmall}>
        {viewsCounter ?? 0}
      </Views>
      {!!date && (
        <>
          <Icon name="clock_watch" size={clockSize} color={colors.labelColor2} />
          <DateText numberOfLines={1}>{date}</DateText>
        </>
      )}
    </Line>
  );
}

// smaller gaps on the narrowest phones: a four-digit count would cut the time
const Line = styled.View<{ $isNarrow: boolean }>`
  flex-direction: row;
  align-items: center;
  gap: ${({ $isNarrow }) => ($isNarrow ? 2 : 4)}px;
  margin-right: ${({ $isNarrow }) => ($isNarrow ? -8 : 0)}px;
`;

export const DateText = styled(Caption1)`
  flex-shrink: 1;
  color: ${({ theme }) => theme.colors.labelColor2};
`;

const Views = styled(DateText)<{ $isNarrow: boolean }>`
  flex-shrink: 0;
  margin-right: ${({ $isNarrow }) => ($isNarrow ? 3 : 8)}px;
`;
