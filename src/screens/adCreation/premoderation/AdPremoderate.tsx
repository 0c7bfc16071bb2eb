/*
 * Tells the seller that the advert has to pass moderation, and what happens next in three numbered
 * steps. The screen takes no props and keeps no state: its texts come from translations, and the
 * screen's height decides about the illustration. The header has no back button, so the way on is
 * the footer button, which opens the seller's adverts.
 */
import { useTranslation } from 'react-i18next';
import { ScrollView } from 'react-native';
import styled from 'styled-components/native';
import { ButtonRow } from '@/components/buttons/MainButtons';
import SimpleButton from '@/components/buttons/SimpleButton';
import { Column } from '@/components/screen/Column';
import Header from '@/components/screen/Header';
import SafeAreaViewContainer from '@/components/screen/SafeAreaViewContainer';
import { Body1, Body2 } from '@/components/text/Typography';
import { ScreenNamesEnum } from '@/config/screenNames';
import { useDimensionScreen } from '@/hooks/useDimensionScreen';
import PremoderateIcon from '@/illustrations/PremoderateIcon';
import { openRoute } from '@/routes/openRoute';

/**
 * The button passes these four names to openRoute together, as one path in this order.
 */
const { MAIN_TABS, PROFILE_TAB, MY_ADS, MY_ADS_ALL } = ScreenNamesEnum;

/** The last step of publishing in a category whose adverts are moderated first. */
export function AdPremoderate() {
  const { t } = useTranslation();
  // On a low screen the illustration is left out, which leaves its room to the text.
  const { isLow } = useDimensionScreen();

  return (
    <SafeAreaViewContainer>
      <Page>
        <Header pageTitle="ad_premoderation" withBack={false} />
        <ScrollView contentContainerStyle={{ flexGrow: 1 }}>
          <Content>
            {!isLow && <PremoderateIcon />}
            <Title role="status" weight="bold">
              {t('ad_status_warning_premoderation')}
            </Title>
            <Paragraph>{t('premoderation_desc')}</Paragraph>
            <Paragraph>{t('premoderation_desc_2')}</Paragraph>
            <Step>{`1. ${t('premoderation_one')}`}</Step>
            <Step>{`2. ${t('premoderation_two')}`}</Step>
            <Step>{`3. ${t('premoderation_three')}`}</Step>
          </Content>
        </ScrollView>
        <Footer>
          <ButtonRow>
            <SimpleButton
              type="primary"
              text={t('my_ads')}
              onPress={() => openRoute([MAIN_TABS, PROFILE_TAB, MY_ADS, MY_ADS_ALL])}
            />
          </ButtonRow>
        </Footer>
      </Page>
    </SafeAreaViewContainer>
  );
}

/**
 * Fills the screen, so the scroll view gets the height that the footer leaves and the button stays
 * in view however long the text is.
 */
const Page = styled.View`
  flex: 1;
  background-color: ${({ theme }) => theme.colors.pageBackground};
`;

// grows with its content, so that a low screen can scroll to the beginning
const Content = styled(Column)`
  flex: 1 0 auto;
  align-items: center;
  justify-content: center;
  padding: 0 16px;
`;

const Title = styled(Body1)`
  margin-top: 20px;
  text-align: center;
  color: ${({ theme }) => theme.colors.labelColor1};
`;

/**
 * The padding of 20 adds to the 16 of the content, which insets the paragraphs by 36 on each side
 * and the steps by only 16.
 */
const Paragraph = styled(Body2)`
  margin-top: 12px;
  padding: 0 20px;
  text-align: center;
  color: ${({ theme }) => theme.colors.labelColor1};
`;

/**
 * The content centres its children. Without the full width each step would be only as wide as its
 * text, and the numbers wouldn't line up on the left.
 */
const Step = styled(Body2)`
  width: 100%;
  margin-top: 12px;
  text-align: left;
  color: ${({ theme }) => theme.colors.labelColor1};
`;

const Footer = styled(Column)`
  padding: 0 16px 30px;
`;
