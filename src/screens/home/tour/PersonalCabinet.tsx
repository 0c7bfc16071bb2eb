/*
 * Marks the profile button during the tour, with the step's text above it. The ref belongs to the
 * whole bottom bar, so a selector picks the button out of the bar's children by index, and a
 * change in their order must be matched there.
 */
import type { View } from 'react-native';
import { useTheme } from 'styled-components/native';
import Icon from '@/components/Icon';
import { Highlight } from '@/components/onboarding/Highlight';
import type { HighlightProps } from '@/components/onboarding/step';
import { Badge, TooltipAbove } from '@/components/onboarding/Tooltip';
import { useMeasureRef } from '@/hooks/useMeasureRef';

/** The bar's views are, in order: home, messages, the button for a new advert, notifications, profile. */
const profileButton = (bar: View) => (bar as unknown as { children?: ArrayLike<View> }).children?.[4];

export function PersonalCabinet({ targetRef, children }: HighlightProps) {
  const { colors } = useTheme();
  const { x, y, width, height } = useMeasureRef(targetRef, profileButton);

  if (!height) return null;

  // The badge is centred on the button: with x 300 and width 80, the centre is 340 and left is
  // 316.
  return (
    <Highlight testID="home-onboarding-1">
      <Badge
        style={{ left: x + width / 2 - 24, top: y + height / 2 - 24, backgroundColor: colors.background2 }}
      >
        <Icon name="cabinet_2p" size={22} color={colors.labelColor3} />
      </Badge>
      <TooltipAbove $bottom={y - 27}>{children}</TooltipAbove>
    </Highlight>
  );
}
