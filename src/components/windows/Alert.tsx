/*
 * Draws a notice as a row: an icon and a medium-weight text on a rounded, coloured box.
 */
import type { ReactNode } from 'react';
import type { ColorValue } from 'react-native';
import styled from 'styled-components/native';
import Icon from '../Icon';
import type { IconName } from '../iconName';
import { Caption1 } from '../text/Typography';

type Props = {
  /** Already translated; may hold links. */
  text: ReactNode;
  icon?: IconName;
  iconSize?: number;
  iconColor?: ColorValue;
};

export default function Alert({ text, icon = 'info_infornation', iconSize = 24, iconColor }: Props) {
  return (
    <Box>
      <Glyph name={icon} size={iconSize} color={iconColor} />
      <Message weight="medium">{text}</Message>
    </Box>
  );
}

const Box = styled.View`
  flex-direction: row;
  align-items: center;
  margin: 0 16px;
  padding: 12px;
  border-radius: ${({ theme }) => theme.borderRadius16}px;
  background-color: ${({ theme }) => theme.colors.blue3};
`;

const Glyph = styled(Icon)`
  color: ${({ theme }) => theme.colors.blue};
`;

/**
 * Views in React Native don't shrink by default: without `flex-shrink` a long text could push past
 * the box's edge beside the icon instead of wrapping.
 */
const Message = styled(Caption1)`
  flex-shrink: 1;
  max-width: 90%;
  margin-left: 12px;
  color: ${({ theme }) => theme.colors.labelColor1};
`;
