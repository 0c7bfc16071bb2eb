import styled from 'styled-components/native';
import SimpleButton from '../buttons/SimpleButton';
import { Body2 } from '../text/Typography';
import { useFormTheme } from './useFormTheme';

type Props = { text: string; failure?: string; isSubmitting: boolean; onPress: () => void };

/** A form's button, under what went wrong with the whole form. */
export function Submit({ text, failure, isSubmitting, onPress }: Props) {
  const theme = useFormTheme();

  return (
    <>
      {!!failure && <Failure role="alert">{failure}</Failure>}
      <ButtonRow>
        <SimpleButton
          type="primary"
          big
          text={text}
          loading={isSubmitting}
          onPress={onPress}
          buttonStyles={theme.loginButton}
        />
      </ButtonRow>
    </>
  );
}

const Failure = styled(Body2)`
  margin-bottom: 12px;
  text-align: center;
  color: ${({ theme }) => theme.colors.red};
`;

const ButtonRow = styled.View`
  flex-direction: row;
  height: 44px;
  margin: 8px -4px 24px;
`;
