import { useTranslation } from 'react-i18next';
import styled, { useTheme } from 'styled-components/native';
import Icon from '@/components/Icon';
import { Pressable } from '@/components/Pressable';
import Header from '@/components/screen/Header';
import { LoadingIndicator } from '@/components/states/LoadingIndicator';
import { UniqTestIdEnum } from '@/components/testIds';
import { Body2 } from '@/components/text/Typography';
import { AutocompleteModal } from '@/search/autocomplete/AutocompleteModal';
import { SearchFilterButton } from '@/search/SearchFilterButton';
import { FilterSubscriptionModal } from '@/search/savedSearches/FilterSubscriptionModal';
import { useSubscriptions } from '@/search/savedSearches/useSearchSubscription';
import { SelectSubcategoryModal } from './SelectSubcategoryModal';
import { useHeader } from './useHeader';

const { SEARCH_BAR, SEARCH_FILTERS, SEARCH_SUBSCRIBE } = UniqTestIdEnum.SEARCH;

/** Shows the current search, with buttons to change and save it. */
export function SearchHeader({ analyticsLocation }: { analyticsLocation: string }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const header = useHeader({ analyticsLocation });
  const saved = useSubscriptions();
  const search = header.breadcrumbs.trim();

  return (
    <>
      <Header
        name={search || t('ads')}
        withBack={false}
        searchComponent={
          <Row>
            <BackButton aria-label={t('back')} onPress={header.handleBack}>
              <Icon name="arow_left_2p" size={22} color={colors.blue} />
            </BackButton>
            <SearchBar
              testID={SEARCH_BAR}
              aria-label={search ? `${t('search')}: ${search}` : t('search_main')}
              pressedOpacity={1}
              onPress={header.handleOpenAutocompleteModal}
            >
              <Breadcrumb numberOfLines={1} $isEmpty={!search}>
                {search ? header.breadcrumbs : t('search_main')}
              </Breadcrumb>
            </SearchBar>
            <SearchFilterButton
              testID={SEARCH_FILTERS}
              accessibilityLabel={t('filters')}
              onPress={header.handlePressFilters}
              appliedCounter={header.appliedCounter}
            />
            {saved.canUserSubscribe && <SaveIcon {...saved} />}
          </Row>
        }
      />
      {header.subcategoriesModal && (
        <SelectSubcategoryModal
          visibility={header.subcategoriesModal}
          setVisibility={header.setSubcategoriesModal}
        />
      )}
      {saved.visibility && <FilterSubscriptionModal {...saved} />}
      {header.autocompleteModal && (
        <AutocompleteModal
          visibility={header.autocompleteModal}
          setVisibility={header.setAutocompleteModal}
          filtersAction={header.handlePressFilters}
        />
      )}
    </>
  );
}

function SaveIcon({ subscriptionExists, isDeleting, openModalInList }: ReturnType<typeof useSubscriptions>) {
  const { t } = useTranslation();
  const { colors } = useTheme();

  return (
    <SaveButton
      testID={`${SEARCH_SUBSCRIBE}${subscriptionExists}`}
      aria-label={t(subscriptionExists ? 'remove_subsription' : 'save_search')}
      aria-busy={isDeleting}
      hitSlop={9}
      onPress={openModalInList}
    >
      {isDeleting ? (
        <LoadingIndicator size="small" />
      ) : (
        <Icon
          name={subscriptionExists ? 'favorite_announcement_f' : 'search_save'}
          size={22}
          color={subscriptionExists ? colors.orange : colors.blue}
        />
      )}
    </SaveButton>
  );
}

const Row = styled.View`
  flex: 1;
  flex-direction: row;
  align-items: center;
  height: 40px;
`;

const BackButton = styled(Pressable)`
  width: 40px;
  height: 40px;
  justify-content: center;
`;

const SearchBar = styled(Pressable)`
  flex: 1;
  height: 40px;
  justify-content: center;
  margin-right: 10px;
  padding-left: 10px;
  border-radius: ${({ theme }) => theme.borderRadius}px;
  background-color: ${({ theme }) => theme.colors.systemFill3};
`;

const Breadcrumb = styled(Body2)<{ $isEmpty: boolean }>`
  width: 88%;
  color: ${({ theme, $isEmpty }) => theme.colors[$isEmpty ? 'labelColor2' : 'labelColor1']};
`;

const SaveButton = styled(Pressable)`
  width: 22px;
  margin-left: 12px;
`;
