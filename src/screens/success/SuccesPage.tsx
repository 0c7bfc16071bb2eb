/*
 * Shows the result of a paid flow from the route's parameters and ends the flow with one button.
 * The texts, the amount and the follow-up action all come from the caller; the page itself only
 * clears multiactionState and goes back. Its content sits inside ScreenPressGuard, while the
 * header stays outside it.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import styled, { useTheme } from 'styled-components/native';
import { ButtonRow } from '@/components/buttons/MainButtons';
import SimpleButton from '@/components/buttons/SimpleButton';
import Icon from '@/components/Icon';
import { Column } from '@/components/screen/Column';
import Header from '@/components/screen/Header';
import SafeAreaViewContainer from '@/components/screen/SafeAreaViewContainer';
import { ScreenPressGuard } from '@/components/screen/ScreenPressGuard';
import { Body1, Body2, Subtitle1 } from '@/components/text/Typography';
import { ScreenNamesEnum } from '@/config/screenNames';
import { textOf } from '@/i18n/textOf';
import { leiText } from '@/paidServices/money';
import { lightImpact } from '@/platform/haptics';
import { useScreenParams } from '@/routes/useScreenParams';
import { multiactionState } from '@/state/paidServices';

/** The last screen of every paid flow, above the screen on which the flow began. */
export function SuccesPage() {
  const navigation = useNavigation();
  const { t } = useTranslation();
  const { colors } = useTheme();
  // onCompleted is optional, as finish calls it only if it is given. noBack removes the header's
  // back button, which leaves the main button as the way on within the page.
  const { headerTitle, noBack, type, pageTitle, pageDescription, cardAmount, buttonText, onCompleted } =
    useScreenParams(ScreenNamesEnum.SUCCESS_PAGE);

  // The empty list gives one haptic tap when the page opens, and none on later renders.
  useEffect(lightImpact, []);

  const finish = () => {
    multiactionState(false);
    // Goes back before onCompleted: if the callback opens a screen, a later goBack would act on
    // that screen instead of this page.
    navigation.goBack();
    onCompleted?.();
  };

  // The icon appears only for type "success". The amount is compared with undefined, so an amount
  // of 0 is still shown.
  return (
    <SafeAreaViewContainer>
      <Page>
        <Header pageTitle={headerTitle} withBack={!noBack} />
        {/* ignores an accidental second press, so that the user can read what was paid for */}
        <ScreenPressGuard isPaid>
          <Content>
            {type === 'success' && <Icon name="confirm" size={24} color={colors.green} />}
            <Title weight="bold">{textOf(t, pageTitle)}</Title>
            <Description role="status">{textOf(t, pageDescription)}</Description>
            {cardAmount !== undefined && (
              <Amount role="status" weight="bold">{`${t('by')} ${leiText(t, cardAmount)}`}</Amount>
            )}
            <Footer>
              <ButtonRow>
                <SimpleButton type="primary" text={textOf(t, buttonText)} onPress={finish} />
              </ButtonRow>
            </Footer>
          </Content>
        </ScreenPressGuard>
      </Page>
    </SafeAreaViewContainer>
  );
}

const Page = styled.View`
  flex: 1;
  background-color: ${({ theme }) => theme.colors.pageBackground};
`;

/**
 * Fills the height that is left, which gives the footer's automatic margin room to work.
 */
const Content = styled(Column)`
  flex: 1;
  align-items: center;
  padding: 24px 16px 0;
`;

const Title = styled(Body1)`
  margin-top: 8px;
  text-align: center;
  color: ${({ theme }) => theme.colors.labelColor1};
`;

const Description = styled(Body2)`
  text-align: center;
  color: ${({ theme }) => theme.colors.labelColor1};
`;

const Amount = styled(Subtitle1)`
  margin-top: 8px;
  color: ${({ theme }) => theme.colors.green};
`;

/**
 * The automatic top margin pushes the button to the bottom, and the stretch gives it the full
 * width although Content centres its children.
 */
const Footer = styled.View`
  align-self: stretch;
  margin-top: auto;
`;
