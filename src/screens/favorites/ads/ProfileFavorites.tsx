/*
 * Puts together the favourites tab: a search row, the bar for selected rows, the list, the
 * category filter and the deletion question. All the state comes from one call of
 * useFavoritesProps and is spread to the parts, so they act on the same list and selection.
 * Deleting takes two steps, first ask with the ids and then the confirmation in DeletionModal.
 */
import { useTranslation } from 'react-i18next';
import styled, { useTheme } from 'styled-components/native';
import { SearchField } from '@/components/forms/SearchField';
import Icon from '@/components/Icon';
import { Pressable } from '@/components/Pressable';
import { SelectionAction, SelectionBar } from '@/components/selection/SelectionBar';
import { TestIdsEnum } from '@/components/testIds';
import CustomModal from '@/components/windows/CustomModal';
import { AdsList } from './AdsList';
import { CategoriesModalContent } from './CategoriesModalContent';
import { DeletionModal } from './DeletionModal';
import { useFavoritesProps } from './useFavoritesProps';

/** The favourite adverts. */
export function ProfileFavorites() {
  const { t } = useTranslation();
  // Call this hook once here and pass its result down; a second call in a child would have local
  // state of its own.
  const favorites = useFavoritesProps();
  const { selection, deletion, subcategoryId, isChoosingCategory, setIsChoosingCategory } = favorites;

  // The bar appears as soon as selecting starts, but its remove action waits for at least one
  // chosen row, so ask never gets an empty list from here.
  return (
    <Page>
      <SearchRow {...favorites} />
      {selection.isSelecting && (
        <SelectionBar counter={favorites.counter}>
          {selection.ids.length > 0 && (
            <SelectionAction
              text={t('remove')}
              onPress={() => deletion.ask(selection.ids)}
              testID="bottom-bar"
            />
          )}
        </SelectionBar>
      )}
      <AdsList {...favorites} />
      <CustomModal
        withCloseButton
        name={t('all_categories')}
        modalVisibility={isChoosingCategory}
        setModalVisibility={setIsChoosingCategory}
      >
        <CategoriesModalContent
          categories={favorites.categories}
          chosenId={subcategoryId}
          choose={favorites.chooseSubcategory}
        />
      </CustomModal>
      <DeletionModal {...deletion} />
    </Page>
  );
}

/**
 * Taken from the hook's return type, so a renamed field there shows up here as a type error.
 */
type SearchRowProps = Pick<
  ReturnType<typeof useFavoritesProps>,
  'text' | 'setText' | 'list' | 'subcategoryId' | 'setIsChoosingCategory'
>;

/**
 * Typing only changes the text through setText; submitting the keyboard calls the list's refresh.
 */
function SearchRow({ text, setText, list, subcategoryId, setIsChoosingCategory }: SearchRowProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // No subcategory means all categories. A chosen one turns the icon blue and adds the dot.
  const isFiltered = subcategoryId !== undefined;

  return (
    <Search>
      <Field>
        <SearchField
          value={text}
          onChangeText={setText}
          onSubmitEditing={list.refresh}
          placeholder={t('my_ads_search')}
          testID={TestIdsEnum.FAVORITES_TAB_SEARCH_INPUT}
        />
      </Field>
      <Filter
        aria-label={t('categories')}
        hitSlop={8}
        onPress={() => setIsChoosingCategory(true)}
        testID={TestIdsEnum.FAVORITES_TAB_CATEGORIES_BUTTON}
      >
        <Icon name="filter" size={24} color={isFiltered ? colors.blue : colors.labelColor3} />
        {isFiltered && <Dot />}
      </Filter>
    </Search>
  );
}

const Page = styled.View`
  flex: 1;
`;

const Search = styled.View`
  flex-direction: row;
  align-items: center;
  gap: 12px;
  padding: 12px 16px;
`;

const Field = styled.View`
  flex: 1;
`;

const Filter = styled(Pressable)`
  flex-direction: row;
`;

/**
 * The negative margin pulls the dot over the icon: after a 24px icon it starts at 20px and ends at
 * 26px, so it sticks out by 2px.
 */
const Dot = styled.View`
  width: 6px;
  height: 6px;
  margin-left: -4px;
  border-radius: 3px;
  background-color: ${({ theme }) => theme.colors.blue};
`;
