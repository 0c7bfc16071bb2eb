/*
 * Redraws the "all" tile over the dimmed home page during the tour and puts the step's text below
 * the categories block. The block's measured position places both.
 */
import { useTranslation } from 'react-i18next';
import styled, { useTheme } from 'styled-components/native';
import Icon from '@/components/Icon';
import { Highlight } from '@/components/onboarding/Highlight';
import type { HighlightProps } from '@/components/onboarding/step';
import { Tooltip } from '@/components/onboarding/Tooltip';
import { Caption2 } from '@/components/text/Typography';
import { useMeasureRef } from '@/hooks/useMeasureRef';

/** The distance from the top of the categories block to its tiles. */
const TITLE_HEIGHT = 48;

export function AllCategories({ targetRef, children }: HighlightProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { y, height } = useMeasureRef(targetRef);

  // The height is 0 until the target has been measured, and nothing can be placed before that.
  if (!height) return null;

  // The tooltip subtracts TITLE_HEIGHT because the highlight is already shifted down by it. With y
  // 200 and height 180, the tooltip gets 344, which together with the 48 is 392, or 12 below the
  // block.
  return (
    <Highlight testID="home-onboarding-3" top={TITLE_HEIGHT} delay={250}>
      <Tile style={{ top: y }}>
        <Icon name="category" size={32} color={colors.labelColor1} />
        <Name weight="medium" numberOfLines={1}>
          {t('all')}
        </Name>
      </Tile>
      <Tooltip top={y + height + 12 - TITLE_HEIGHT}>{children}</Tooltip>
    </Highlight>
  );
}

const Tile = styled.View`
  position: absolute;
  left: 16px;
  width: 50px;
  height: 88px;
  align-items: center;
  padding: 13px 5px 7px;
  border-radius: 8px;
  background-color: ${({ theme }) => theme.colors.cardBackground};
`;

const Name = styled(Caption2)`
  margin-top: 15px;
  text-align: center;
  color: ${({ theme }) => theme.colors.labelColor1};
`;
