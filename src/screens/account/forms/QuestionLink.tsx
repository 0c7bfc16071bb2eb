/*
 * Draws a question with a link after it, in the colours of the form theme.
 */
import styled from 'styled-components/native';
import { useFormTheme } from '@/components/forms/useFormTheme';
import { Body2 } from '@/components/text/Typography';

/** A question, and the link that answers it. */
export function QuestionLink({
  question,
  link,
  onPress,
}: {
  question: string;
  link: string;
  onPress: () => void;
}) {
  const theme = useFormTheme();

  // The link is nested in the text of the line, so both wrap as one paragraph. The explicit space
  // is needed because JSX drops line breaks.
  return (
    <Line style={theme.label}>
      {question}{' '}
      <Body2 weight="medium" role="link" style={{ color: theme.loginTextColor }} onPress={onPress}>
        {link}
      </Body2>
    </Line>
  );
}

const Line = styled(Body2)`
  text-align: center;
`;
