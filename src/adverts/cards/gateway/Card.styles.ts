import styled from 'styled-components/native';

/** The pressable frame of both layouts. */
export const Card = styled.Pressable<{ $isFrameActive: boolean }>`
  overflow: hidden;
  border-width: 2px;
  border-color: ${({ theme, $isFrameActive }) =>
    $isFrameActive ? theme.colors.green : theme.colors.pageBackground};
  border-radius: ${({ theme }) => theme.borderRadius}px;
  background-color: ${({ theme }) => theme.colors.cardBackground};
`;

const pressed = { opacity: 0.8 };

export const pressedStyle = (state: { pressed: boolean }) => (state.pressed ? pressed : undefined);
