import type { ComponentType } from 'react';
import type { TextProps } from 'react-native';

type KeptEndProps = Pick<TextProps, 'style'> & {
  start: string;
  end: string;
  Words: ComponentType<TextProps>;
};

const NO_BREAK = '\u00a0';

/** The words of a row that is cut at its start when room is short: a sum without its last digits would be another sum. */
export const KeptEnd = ({ start, end, Words, style }: KeptEndProps) => (
  <>
    {!!start && (
      <Words numberOfLines={1} style={[style, { flexShrink: 1 }]}>
        {start}
      </Words>
    )}
    <Words numberOfLines={1} style={[style, { flexShrink: 0 }]}>
      {start ? NO_BREAK + end : end}
    </Words>
  </>
);
