/*
 * Gives the deletion pages a common frame: header, scrolled column, centred picture, and below it
 * whatever the page passes as children. The red button and the text style are shared from here as
 * well, so that the pages look alike.
 */
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import styled, { useTheme } from 'styled-components/native';
import Button from '@/components/buttons/Button';
import { columnStyle } from '@/components/screen/Column';
import Header from '@/components/screen/Header';
import { PageBackgroundScrollView } from '@/components/screen/PageBackgroundScrollView';
import SafeAreaViewContainer from '@/components/screen/SafeAreaViewContainer';
import { ScreenPressGuard } from '@/components/screen/ScreenPressGuard';
import { Subtitle1 } from '@/components/text/Typography';

/** The layout of the three pages about the deletion of an account. */
export const DeletionPage = ({ picture, children }: { picture: ReactNode; children: ReactNode }) => (
  <SafeAreaViewContainer bottomInsetsRemove={false}>
    <Header pageTitle="account_deletion" />
    <ScreenPressGuard>
      <Page>
        <Picture>{picture}</Picture>
        {children}
      </Page>
    </ScreenPressGuard>
  </SafeAreaViewContainer>
);

/**
 * Text and colours are missing on purpose of the type: a page can set the state, the action and
 * the test ID, but not the look.
 */
type ButtonProps = { isActive?: boolean; onPress: () => void; testID?: string };

/**
 * A page that leaves out isActive passes no value for it, so the default of Button applies.
 */
export function DeleteButton(props: ButtonProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();

  return (
    <Delete
      text={t('delete_account')}
      textColor={colors.red}
      backgroundColor={colors.background3}
      {...props}
    />
  );
}

/**
 * The later paddingTop overrides the general padding, which gives 32 at the top and 18 on the
 * other sides.
 */
const Page = styled(PageBackgroundScrollView).attrs({
  contentContainerStyle: { ...columnStyle, padding: 18, paddingTop: 32 },
})``;

const Picture = styled.View`
  align-items: center;
  margin-bottom: 24px;
`;

const Delete = styled(Button)`
  margin-top: 20px;
`;

export const DeletionText = styled(Subtitle1)`
  color: ${({ theme }) => theme.colors.labelColor1};
`;
