/*
 * Fills the page with a centred text and a button that leads to the sign-in. It doesn't check for
 * a user itself, so the parent decides when to show it. The button passes on no action, so nothing
 * is resumed after the sign-in.
 */
import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import Button from '@/components/buttons/Button';
import { Subtitle1 } from '@/components/text/Typography';
import { askToSignIn } from './requireSignIn';

/** In place of a list that only a signed-in user has. */
export function SignInInvitation() {
  const { t } = useTranslation();

  return (
    <Page>
      <Invitation>{t('enter_text_description')}</Invitation>
      <SignIn text={t('enter_button')} textWeight="bold" onPress={askToSignIn} />
    </Page>
  );
}

const Page = styled.View`
  flex: 1;
  justify-content: center;
  padding: 0 17px;
  background-color: ${({ theme }) => theme.colors.pageBackground};
`;

const Invitation = styled(Subtitle1)`
  margin-bottom: 24px;
  text-align: center;
  color: ${({ theme }) => theme.colors.labelColor2};
`;

const SignIn = styled(Button)`
  height: 48px;
`;
