/*
 * Shows a bottom sheet that asks the person to sign in again to the account named in the route's
 * parameters. Closing the sheet just leaves the screen. The two buttons get their handlers from
 * `useContent`: each goes back first, then opens the login form or the list of accounts. The login
 * serves the message alone and isn't passed on to the route that opens.
 */
import { useNavigation } from '@react-navigation/native';
import { Trans, useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import SimpleButton from '@/components/buttons/SimpleButton';
import CustomBottomSheet from '@/components/sheet/CustomBottomSheet';
import { Body1, Body2, Subtitle1 } from '@/components/text/Typography';
import { ScreenNamesEnum } from '@/config/screenNames';
import { useLeaveScreen } from '@/hooks/useLeaveScreen';
import { openRoute } from '@/routes/openRoute';
import { useScreenParams } from '@/routes/useScreenParams';
import { LoginName } from '@/screens/account/LoginName';

/** Tells that an account's sign-in is no longer valid, and leads back in. */
export function SessionExpired() {
  const { t } = useTranslation();
  const leaveScreen = useLeaveScreen();
  // The default keeps `login` a string for `Content`: without the parameter, the message is drawn
  // with an empty name.
  const { login = '' } = useScreenParams(ScreenNamesEnum.SESSION_EXPIRED);

  return (
    <CustomBottomSheet name={t('warning')} onClose={leaveScreen}>
      <Content login={login} />
    </CustomBottomSheet>
  );
}

function Content({ login }: { login: string }) {
  const { t } = useTranslation();
  const { handleLogin, handleChooseAccount } = useContent();

  // The translation decides where the name stands: a tag numbered 1 in the `login_again` text is
  // drawn as `LoginName`, and `loginName` is filled in from `values`.
  return (
    <Body>
      <Title weight="bold" role="heading">
        {t('warning')}
      </Title>
      <Message>
        <Trans i18nKey="login_again" values={{ loginName: login }} components={{ 1: <LoginName /> }} />
      </Message>
      <ButtonRow>
        <SimpleButton type="primary" text={t('enter_again')} onPress={handleLogin} />
      </ButtonRow>
      <Link weight="medium" role="button" onPress={handleChooseAccount}>
        {t('choose_another_account')}
      </Link>
    </Body>
  );
}

function useContent() {
  const navigation = useNavigation();
  // Returns a handler instead of navigating at once, because `leaveFor` itself is called while
  // drawing.
  const leaveFor = (route: ScreenNamesEnum.LOGIN | ScreenNamesEnum.MULTI_ACCOUNTING) => () => {
    // Leaving comes first, so that the new route opens from the screen below and not on top of
    // this sheet.
    navigation.goBack();
    openRoute(route);
  };

  return {
    handleLogin: leaveFor(ScreenNamesEnum.LOGIN),
    handleChooseAccount: leaveFor(ScreenNamesEnum.MULTI_ACCOUNTING),
  };
}

/**
 * The minimum height gives a short message room to be centred in.
 */
const Body = styled.View`
  min-height: 300px;
  align-items: center;
  justify-content: center;
  padding: 24px 16px;
`;

const Title = styled(Subtitle1)`
  color: ${({ theme }) => theme.colors.labelColor1};
`;

const Message = styled(Body1)`
  margin: 16px 0 24px;
  text-align: center;
  color: ${({ theme }) => theme.colors.labelColor1};
`;

/**
 * The button fills a narrow sheet, but grows no wider than 320 px on a broad one.
 */
const ButtonRow = styled.View`
  width: 100%;
  max-width: 320px;
  flex-direction: row;
  height: 40px;
`;

const Link = styled(Body2)`
  margin-top: 16px;
  color: ${({ theme }) => theme.colors.blue};
`;
