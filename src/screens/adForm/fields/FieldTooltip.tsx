/*
 * Draws a small round button that hands a field's title and description to the shared tooltip
 * modal, and draws nothing when there is nothing to explain.
 */
import { memo } from 'react';
import styled from 'styled-components/native';
import Icon from '@/components/Icon';
import { Pressable } from '@/components/Pressable';
import { useTooltipModal } from './useTooltipModal';

type Props = { title: string; description?: string };

/**
 * Widens the 20px circle for touch: 10 above and below and 40 at each side give an area of 40 by
 * 100.
 */
const TOUCH_AREA = { top: 10, bottom: 10, left: 40, right: 40 };

/** A question mark beside a field's name. Pressing it opens the field's explanation. */
export const FieldTooltip = memo(function FieldTooltip({ title, description = '' }: Props) {
  const { handleOpenInfoModal } = useTooltipModal();

  // Callers may pass a missing description: it becomes an empty string and hides the button.
  if (!title || !description) return null;
  return (
    <Circle
      aria-label={`${title}?`}
      hitSlop={TOUCH_AREA}
      onPress={() => handleOpenInfoModal(title, description)}
    >
      <Mark name="question" size={14} />
    </Circle>
  );
});

const Circle = styled(Pressable)`
  width: 20px;
  height: 20px;
  align-items: center;
  justify-content: center;
  margin-left: 8px;
  border: 1px solid ${({ theme }) => theme.colors.labelColor3};
  border-radius: 10px;
`;

const Mark = styled(Icon)`
  color: ${({ theme }) => theme.colors.labelColor2};
`;
