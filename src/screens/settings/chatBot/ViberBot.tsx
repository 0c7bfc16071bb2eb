/*
 * Asks whether the messenger behind a link should be connected to the account. The token goes from
 * the route's parameters to Linking, which shows the question with the user's login and starts the
 * request when the button is pressed. Success replaces question and button with a message, while a
 * failure adds an error and keeps the button for another attempt.
 */
import { useNavigation } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { useWindowDimensions } from 'react-native';
import styled from 'styled-components/native';
import { ButtonRow } from '@/components/buttons/MainButtons';
import SimpleButton from '@/components/buttons/SimpleButton';
import { columnStyle } from '@/components/screen/Column';
import Header from '@/components/screen/Header';
import { PageBackgroundScrollView } from '@/components/screen/PageBackgroundScrollView';
import { RightButton } from '@/components/screen/RightButton';
import SafeAreaViewContainer from '@/components/screen/SafeAreaViewContainer';
import { ScreenPressGuard } from '@/components/screen/ScreenPressGuard';
import { Subtitle1 } from '@/components/text/Typography';
import { ScreenNamesEnum } from '@/config/screenNames';
import { ChatBot } from '@/illustrations/ChatBot';
import { useScreenParams } from '@/routes/useScreenParams';
import { useBotLinking } from './useBotLinking';

/**
 * The upper limit. In a window lower than 800 half its height is used instead: 667 gives 333.5,
 * while 900 gives 400.
 */
const PICTURE_HEIGHT = 400;

/** Any web page can contain such a link, so the user confirms before the messenger is connected to the account. */
export function ViberBot() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  // A route without a token yields an empty string, so Linking gets a string in either case.
  const { token = '' } = useScreenParams(ScreenNamesEnum.VIBER_BOT);

  return (
    <SafeAreaViewContainer>
      <Header
        pageTitle="Viber"
        rightComponent={<RightButton icon="close" action={navigation.goBack} aria-label={t('close')} />}
      />
      <ScreenPressGuard>
        {/* a second link asks anew */}
        <Linking key={token} token={token} />
      </ScreenPressGuard>
    </SafeAreaViewContainer>
  );
}

/**
 * Kept apart from the screen so that the token can be its key. Another token makes React mount it
 * afresh, and the outcome of the previous link is gone.
 */
function Linking({ token }: { token: string }) {
  const { t } = useTranslation();
  const { height } = useWindowDimensions();
  // The outcome stays 'failed' while a retry runs, which is why the error is also hidden by
  // isLinking.
  const { login, link, isLinking, outcome } = useBotLinking(token);

  return (
    <Page>
      {/* a small phone has no room for all of it above the question */}
      <Picture style={{ height: Math.min(PICTURE_HEIGHT, height / 2) }}>
        <ChatBot />
      </Picture>
      {outcome === 'linked' ? (
        <Message role="status">{t('chat_bot_linked')}</Message>
      ) : (
        <>
          <Message>{t('chat_bot_question', { login })}</Message>
          {outcome === 'failed' && !isLinking && <Failure role="alert">{t('error')}</Failure>}
          <ButtonRow>
            <SimpleButton type="primary" text={t('chat_bot_link')} loading={isLinking} onPress={link} />
          </ButtonRow>
        </>
      )}
    </Page>
  );
}

/**
 * The padding and the centring belong to the scrolled content, not to the frame of the scroll
 * view, so they are set through contentContainerStyle.
 */
const Page = styled(PageBackgroundScrollView).attrs({
  contentContainerStyle: { ...columnStyle, alignItems: 'center', padding: 16 },
})``;

const Picture = styled.View`
  width: 70%;
`;

const Message = styled(Subtitle1)`
  text-align: center;
  color: ${({ theme }) => theme.colors.labelColor1};
`;

const Failure = styled(Subtitle1)`
  margin-top: 8px;
  text-align: center;
  color: ${({ theme }) => theme.colors.red};
`;
