import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import { Pressable } from '@/components/Pressable';
import { useScrollToTab } from '@/components/tabs/useScrollToTab';
import { Body2 } from '@/components/text/Typography';
import { useDimensionScreen } from '@/hooks/useDimensionScreen';

const sellerPageTabs = [
  { name: 'ads', translate: 'seller_ads' },
  { name: 'reviews', translate: 'seller_review' },
  { name: 'contacts', translate: 'seller_contacts' },
] as const;

export type ProfileTab = (typeof sellerPageTabs)[number]['name'];

/** For loading indicators and messages: the middle of a tab, which is as high as the window, may be off-screen. */
export const atTabStart = { flexGrow: 0, flexBasis: 100 };

type Props = { focused: ProfileTab; setFocused: (tab: ProfileTab) => void };

export function SellerTabs({ focused, setFocused }: Props) {
  const { t } = useTranslation();
  const { width, isLandscape } = useDimensionScreen();
  const { strip, onTabLayout } = useScrollToTab(sellerPageTabs.findIndex(({ name }) => name === focused));

  return (
    <Strip
      ref={strip}
      role="tablist"
      aria-label={t('profile')}
      horizontal
      showsHorizontalScrollIndicator={false}
    >
      {sellerPageTabs.map(({ name, translate }, position) => (
        <Tab
          key={name}
          role="tab"
          aria-selected={name === focused}
          testID={`seller-tab-${name}`}
          onPress={() => setFocused(name)}
          onLayout={(event) => onTabLayout(position, event)}
          $isOpen={name === focused}
          style={{ minWidth: width / 3 - (isLandscape ? 44 : 12) }}
        >
          <Title $isOpen={name === focused}>{t(translate)}</Title>
        </Tab>
      ))}
    </Strip>
  );
}

const Strip = styled.ScrollView.attrs({
  contentContainerStyle: { flexGrow: 1, justifyContent: 'center', paddingHorizontal: 16 },
})`
  flex-grow: 0;
  margin: 16px 0;
`;

const Tab = styled(Pressable)<{ $isOpen: boolean }>`
  flex-grow: 1;
  align-items: center;
  justify-content: center;
  height: 44px;
  padding: 0 8px;
  border-bottom-width: 2px;
  border-bottom-color: ${({ theme, $isOpen }) => ($isOpen ? theme.colors.blue : theme.colors.labelColor4)};
`;

const Title = styled(Body2)<{ $isOpen: boolean }>`
  color: ${({ theme, $isOpen }) => ($isOpen ? theme.colors.blue : theme.colors.labelColor2)};
`;
