/*
 * Marks the button for a new advert during the tour. The target is the whole bottom bar, so only
 * the vertical place is measured, and the badge is centred across the screen.
 */
import styled, { useTheme } from 'styled-components/native';
import Icon from '@/components/Icon';
import { Highlight } from '@/components/onboarding/Highlight';
import type { HighlightProps } from '@/components/onboarding/step';
import { Badge, TooltipAbove } from '@/components/onboarding/Tooltip';
import { useMeasureRef } from '@/hooks/useMeasureRef';

export function CreateAd({ targetRef, children }: HighlightProps) {
  const { colors } = useTheme();
  const { y, height } = useMeasureRef(targetRef);

  if (!height) return null;

  return (
    <Highlight testID="home-onboarding-6">
      <Badge style={{ top: y + 8, alignSelf: 'center', backgroundColor: colors.pageBackground }}>
        <Button>
          <Icon name="plus" size={22} color={colors.white} />
        </Button>
      </Badge>
      <TooltipAbove $bottom={y - 6}>{children}</TooltipAbove>
    </Highlight>
  );
}

/**
 * The icon of 22 and the padding of 6 on both sides make 34, so a radius of 17 gives a circle.
 */
const Button = styled.View`
  padding: 6px;
  border-radius: 17px;
  background-color: ${({ theme }) => theme.colors.blue};
`;
