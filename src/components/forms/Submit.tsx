/*
 * Shows a form's failure text, if there is one, above its primary button. It holds no state: the
 * caller passes the failure, the pending flag and the press handler.
 */
import styled from 'styled-components/native';
import { ButtonRow } from '../buttons/MainButtons';
import SimpleButton from '../buttons/SimpleButton';
import { Body2 } from '../text/Typography';
import { useFormTheme } from './useFormTheme';

type Props = { text: string; failure?: string; isSubmitting: boolean; onPress: () => void };

/** A form's button, below the error that concerns the whole form. */
export function Submit({ text, failure, isSubmitting, onPress }: Props) {
  const theme = useFormTheme();

  // `!!` turns an empty failure into `false`, since a bare string outside of a text component is
  // an error in React Native.
  return (
    <>
      {!!failure && <Failure role="alert">{failure}</Failure>}
      <Row>
        <SimpleButton
          type="primary"
          big
          text={text}
          loading={isSubmitting}
          onPress={onPress}
          buttonStyles={theme.loginButton}
        />
      </Row>
    </>
  );
}

const Failure = styled(Body2)`
  margin-bottom: 12px;
  text-align: center;
  color: ${({ theme }) => theme.colors.red};
`;

const Row = styled(ButtonRow)`
  margin: 8px -4px 24px;
`;
