/*
 * Draws a page with an icon and a message, whose header depends only on the current route, so the
 * same component can serve different routes.
 */
import { useNavigation, useRoute } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import styled, { useTheme } from 'styled-components/native';
import Icon from '@/components/Icon';
import Header from '@/components/screen/Header';
import SafeAreaViewContainer from '@/components/screen/SafeAreaViewContainer';
import { Subtitle1 } from '@/components/text/Typography';

/** Stands in for a screen that isn't built yet, and says so. */
export function ScreenPlaceholder() {
  const { t, i18n } = useTranslation();
  const { colors } = useTheme();
  const { key, name } = useRoute();
  // The bottom route of this stack has nothing below it to return to, so it gets no back button.
  // Without a state the comparison is false and the button is shown.
  const isFirst = useNavigation().getState()?.routes[0]?.key === key;
  // Translation keys are looked up with underscores: 'session-expired' becomes 'session_expired'.
  // If no such key exists, the header gets no title instead of the raw key.
  const title = name.replace(/[-_]/g, '_');

  return (
    <SafeAreaViewContainer>
      <Header pageTitle={i18n.exists(title) ? title : undefined} withBack={!isFirst} />
      <Page>
        <Icon name="tools_wench" size={40} color={colors.labelColor3} />
        <Message>{t('screen_in_progress')}</Message>
      </Page>
    </SafeAreaViewContainer>
  );
}

const Page = styled.View`
  flex: 1;
  align-items: center;
  justify-content: center;
  background-color: ${({ theme }) => theme.colors.pageBackground};
`;

const Message = styled(Subtitle1)`
  max-width: 260px;
  margin-top: 16px;
  text-align: center;
  color: ${({ theme }) => theme.colors.labelColor2};
`;
