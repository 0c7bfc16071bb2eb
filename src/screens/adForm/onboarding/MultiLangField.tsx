/*
 * Draws the highlighted part of an onboarding step: it measures the target view and lays a
 * look-alike tab over it, with the tooltip, passed as children, below. Both are placed absolutely
 * from the measured y and height, so the component draws nothing until the height is known.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import styled from 'styled-components/native';
import type { HighlightProps } from '@/components/onboarding/step';
import { Subtitle2 } from '@/components/text/Typography';
import { useMeasureRef } from '@/hooks/useMeasureRef';
import { Languages } from '@/i18n/i18n';

type Props = Pick<HighlightProps, 'targetRef' | 'children'>;

/**
 * The copy starts this much higher than the target: at y = 300 its top is 296.
 */
const COPY_SPACE = 4;
/**
 * For a target at y = 300 with a height of 36, the tooltip begins at 351.
 */
const TOOLTIP_GAP = 15;

/** A copy of the other language's tab above the dimmed form. */
export function MultiLangField({ targetRef, children }: Props) {
  const { t, i18n } = useTranslation();
  const { y, height } = useMeasureRef(targetRef);

  if (!height) return null;
  return (
    <Animated.View
      testID="ad-form-unboarding-1"
      entering={FadeIn.delay(250)}
      exiting={FadeOut}
      style={StyleSheet.absoluteFill}
      pointerEvents="box-none"
    >
      <Copy style={{ top: y - COPY_SPACE }}>
        <Label weight="medium">{t(i18n.language === Languages.ro ? 'ru_RU' : 'ro_RO')}</Label>
      </Copy>
      <TooltipArea style={{ top: y + height + TOOLTIP_GAP }} pointerEvents="box-none">
        {children}
      </TooltipArea>
    </Animated.View>
  );
}

/**
 * Just the vertical position is measured. The right edge and the width are fixed here and don't
 * follow the target.
 */
const Copy = styled.View`
  position: absolute;
  right: 16px;
  width: 45%;
  align-items: center;
  padding: 8px 16px;
  border-radius: 6px;
  background-color: ${({ theme }) => theme.colors.pageBackground};
`;

const Label = styled(Subtitle2)`
  font-size: 14px;
  line-height: 20px;
  color: ${({ theme }) => theme.colors.inputPlaceholderColor};
`;

const TooltipArea = styled.View`
  position: absolute;
  right: 0;
`;
