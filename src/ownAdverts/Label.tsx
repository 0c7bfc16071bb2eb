/*
 * Draws a short text in a green or red pill, and nothing if the text is missing or empty, so
 * callers can pass an optional text unchecked.
 */
import styled from 'styled-components/native';
import { Caption1 } from '@/components/text/Typography';

type Props = { type?: 'green' | 'red'; children?: string };

/** A small pill. */
export const Label = ({ type = 'green', children }: Props) =>
  children ? (
    <Pill $type={type}>
      <Text $type={type}>{children}</Text>
    </Pill>
  ) : null;

const Pill = styled.View<{ $type: 'green' | 'red' }>`
  height: 20px;
  justify-content: center;
  padding: 0 8px;
  border-radius: 6px;
  background-color: ${({ theme, $type }) => ($type === 'green' ? theme.colors.greenM : theme.colors.redM)};
`;

/**
 * `$type` is itself the key of the theme colour, so a new type needs a colour of the same name.
 */
const Text = styled(Caption1)<{ $type: 'green' | 'red' }>`
  color: ${({ theme, $type }) => theme.colors[$type]};
`;
