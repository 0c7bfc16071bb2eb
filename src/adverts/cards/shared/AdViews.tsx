import styled, { useTheme } from 'styled-components/native';
import Icon from '@/components/Icon';
import { Caption1 } from '@/components/text/Typography';

type AdViewsProps = { viewsCounter?: number | null; date?: string; clockSize?: number };

/** How often an own advert was looked at, and since when it has been public. */
export function AdViews({ viewsCounter, date, clockSize = 16 }: AdViewsProps) {
  const { colors } = useTheme();

  return (
    <Line>
      <Icon name="eye_hidden_visible" size={16} color={colors.labelColor2} />
      <Views>{viewsCounter ?? 0}</Views>
      {!!date && (
        <>
          <Icon name="clock_watch" size={clockSize} color={colors.labelColor2} />
          <DateText numberOfLines={1}>{date}</DateText>
        </>
      )}
    </Line>
  );
}

const Line = styled.View`
  flex-direction: row;
  align-items: center;
  gap: 4px;
`;

export const DateText = styled(Caption1)`
  flex-shrink: 1;
  color: ${({ theme }) => theme.colors.labelColor2};
`;

const Views = styled(DateText)`
  margin-right: 8px;
`;
