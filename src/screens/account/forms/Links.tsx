/*
 * Draws the text links of the account forms: a question followed by one link, and a rules text
 * with links inside the translated sentence. Both take their handlers from the caller and their
 * colours from the form theme.
 */
import { Trans } from 'react-i18next';
import styled from 'styled-components/native';
import { useFormTheme } from '@/components/forms/useFormTheme';
import { Body2, Caption3 } from '@/components/text/Typography';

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

  return (
    <Line style={theme.label}>
      {question}{' '}
      <Body2 weight="medium" role="link" style={{ color: theme.loginTextColor }} onPress={onPress}>
        {link}
      </Body2>
    </Line>
  );
}

type RulesKey = 'sign_up_rules' | 'phone_add_rules';

/** A text whose numbered parts open the pages given in their order. */
export function RulesText({ textKey, onPress }: { textKey: RulesKey; onPress: (() => void)[] }) {
  const theme = useFormTheme();
  // The keys count from 1 like the parts of the translation: two handlers give the keys 1 and 2,
  // and the first handler opens part 1. Reordering the handlers therefore swaps the pages.
  const links = onPress.map((open, i) => [
    i + 1,
    <Caption3 key={i} role="link" style={theme.rulesLink} onPress={open} />,
  ]);

  return (
    <Rules style={{ color: theme.requirementsTextColor }}>
      <Trans i18nKey={textKey} components={Object.fromEntries(links)} />
    </Rules>
  );
}

const Line = styled(Body2)`
  text-align: center;
`;

const Rules = styled(Caption3)`
  margin-bottom: 16px;
  text-align: center;
`;
