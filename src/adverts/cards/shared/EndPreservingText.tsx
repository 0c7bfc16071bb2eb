import type { ComponentType } from 'react';
import type { TextProps } from 'react-native';

type EndPreservingTextProps = Pick<TextProps, 'style'> & {
  start: string;
  end: string;
  Text: ComponentType<TextProps>;
};

const NO_BREAK = '\u00a0';

/** A line that is cut at its start if it is too long: a price without its last digits would be another price. */
export const EndPreservingText = ({ start, end, Text, style }: EndPreservingTextProps) => (
  <>
    {!!start && (
      <Text numberOfLines={1} style={[style, { flexShrink: 1 }]}>
        {start}
      </Text>
    )}
    <Text numberOfLines={1} style={[style, { flexShrink: 0 }]}>
      {start ? NO_BREAK + end : end}
    </Text>
  </>
);
