/*
 * Draws the grip bar at the top of a bottom sheet; its background, rounded corners and shadow come
 * from the theme, so it changes together with the rest of the sheet.
 */
import styled, { useTheme } from 'styled-components/native';

export const BottomSheetHandle = () => (
  <Bar style={{ boxShadow: useTheme().sheetHandleBoxShadow }}>
    <Grip />
  </Bar>
);

const Bar = styled.View`
  height: 20px;
  align-items: center;
  justify-content: center;
  border-top-left-radius: ${({ theme }) => theme.borderRadius16}px;
  border-top-right-radius: ${({ theme }) => theme.borderRadius16}px;
  background-color: ${({ theme }) => theme.colors.pageBackground};
`;

const Grip = styled.View`
  width: 58px;
  height: 4px;
  border-radius: 2px;
  background-color: ${({ theme }) => theme.colors.systemFill1};
`;
