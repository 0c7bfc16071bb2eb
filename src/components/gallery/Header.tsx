/*
 * Shows the screen header with a title, a back button, a right component, a search row, tabs, or
 * nothing behind it but the content. The cases are wide, to cancel the section's side padding as
 * on a real screen.
 */
import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import { ShareButton } from '@/components/buttons/ShareButton';
import StyledTextInput from '@/components/forms/StyledTextInput';
import Header from '@/components/screen/Header';
import { Body2 } from '@/components/text/Typography';
import { Case } from './Case';
import { TabsOf } from './Tabs';

function Cases() {
  const { t } = useTranslation();

  // Most cases are 72 high; the one with tabs has 112, which leaves 40 more for their row. What
  // exceeds the height is clipped.
  return (
    <>
      <Case isWide name="title and back" height={72}>
        <Header pageTitle="my_ads" />
      </Case>
      <Case isWide name="title alone" height={72}>
        <Header pageTitle="my_ads" withBack={false} />
      </Case>
      <Case isWide name="long title" height={72}>
        <Header pageTitle="available_10_photos" />
      </Case>
      <Case isWide name="right component" height={72}>
        <Header pageTitle="my_ads" rightComponent={<Blue>{t('cancel')}</Blue>} />
      </Case>
      <Case isWide name="search row in place of a title" height={72}>
        <Header withBack={false} searchComponent={<StyledTextInput placeholder={t('search')} />} />
      </Case>
      <Case isWide name="tabs row" height={112}>
        <Header pageTitle="favorites" tabsComponent={<TabsOf titles={['ads', 'subscriptions_search']} />} />
      </Case>
      <Case isWide name="transparent, over the content" height={72}>
        <Picture>
          <Header transparent>
            <ShareButton withBg icon="share" onPress={() => {}} />
          </Header>
        </Picture>
      </Case>
    </>
  );
}

const Blue = styled(Body2)`
  color: ${({ theme }) => theme.colors.blue};
`;

/**
 * A coloured ground of the same 72 as its case, without which a transparent header would look like
 * one with a plain background.
 */
const Picture = styled.View`
  height: 72px;
  background-color: ${({ theme }) => theme.colors.green};
`;

export const entry = { title: 'Header', Cases };
