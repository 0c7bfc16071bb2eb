import { Trans } from 'react-i18next';
import styled from 'styled-components/native';
import { Caption3 } from '../text/Typography';
import { useFormTheme } from './useFormTheme';

type RulesKey = 'sign_up_rules' | 'phone_add_rules' | 'photo_rules';

/** A text with numbered links: the first one calls the first function of `onPress`, and so on. */
export function RulesText({ textKey, onPress }: { textKey: RulesKey; onPress: (() => void)[] }) {
  const theme = useFormTheme();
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

const Rules = styled(Caption3)`
  margin-bottom: 16px;
  text-align: center;
`;
