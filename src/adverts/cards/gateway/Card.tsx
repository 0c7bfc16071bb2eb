import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import styled from 'styled-components/native';
import { Pressable } from '@/components/Pressable';
import type { AdProps } from './useAdListItem';

type CardProps = Pick<AdProps, 'actions' | 'isFrameActive'> & {
  /** The style of the frame. */
  style: StyleProp<ViewStyle>;
  direction: 'row' | 'column';
  delayLongPress?: number;
  /** Drawn over the card, not inside its button: screen readers can't reach a button within a button. */
  icon: ReactNode;
  children: ReactNode;
};

/** The frame of both layouts. Everything but the icon is one button, labelled by its texts. */
export const Card = ({
  actions,
  isFrameActive,
  style,
  direction,
  delayLongPress,
  icon,
  children,
}: CardProps) => (
  <Frame $isFrameActive={isFrameActive} style={style}>
    <Contents
      $direction={direction}
      pressedOpacity={0.8}
      isInList
      onPress={actions.handlePressOnAd}
      onLongPress={actions.handleLongPressOnAd}
      delayLongPress={delayLongPress}
    >
      {children}
    </Contents>
    {icon}
  </Frame>
);

const Frame = styled.View<{ $isFrameActive: boolean }>`
  overflow: hidden;
  border-width: 2px;
  border-color: ${({ theme, $isFrameActive }) =>
    $isFrameActive ? theme.colors.green : theme.colors.pageBackground};
  border-radius: ${({ theme }) => theme.borderRadius}px;
  background-color: ${({ theme }) => theme.colors.cardBackground};
`;

const Contents = styled(Pressable)<{ $direction: CardProps['direction'] }>`
  flex: 1;
  flex-direction: ${({ $direction }) => $direction};
`;
