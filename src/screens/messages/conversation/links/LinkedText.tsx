/*
 * Splits a text into runs and renders those with a URL as links inside one selectable text,
 * leaving it to the caller what a press does.
 */
import styled from 'styled-components/native';
import { Body1 } from '@/components/text/Typography';
import { findWebAddresses } from '@/components/text/webAddresses';
import { pressableByKeyboard } from '@/platform/keyboard';

type Props = { text: string; onPressLink: (url: string) => void };

export const LinkedText = ({ text, onPressLink }: Props) => (
  <Words selectable>
    {findWebAddresses(text).map((run, position) => {
      // A constant of its own keeps its narrowed type inside the press callback.
      const { url } = run;
      // The position is the key because one address may occur twice in a text.
      return url ? (
        <Link key={position} {...pressableByKeyboard} role="link" onPress={() => onPressLink(url)}>
          {run.text}
        </Link>
      ) : (
        run.text
      );
    })}
  </Words>
);

const Words = styled(Body1)`
  line-height: 22px;
  color: ${({ theme }) => theme.colors.labelColor1};
`;

const Link = styled(Words)`
  color: ${({ theme }) => theme.colors.blue};
`;
