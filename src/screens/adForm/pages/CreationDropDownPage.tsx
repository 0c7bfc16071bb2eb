/*
 * Lists the options of one field, with a search box for long lists and an empty state when nothing
 * matches. The state and the reaction to a press live in useDropDownPage. The page keeps the title
 * and the search for itself and hands the rest to Options, which draws popular and other options
 * as one scrolling list.
 */
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { FlatList, Keyboard } from 'react-native';
import styled from 'styled-components/native';
import { FilterItemButton } from '@/components/buttons/FilterItemButton';
import { SearchField } from '@/components/forms/SearchField';
import Header from '@/components/screen/Header';
import SafeAreaViewContainer from '@/components/screen/SafeAreaViewContainer';
import { ScreenPressGuard } from '@/components/screen/ScreenPressGuard';
import EmptyPage from '@/components/states/EmptyPage';
import { Subtitle1 } from '@/components/text/Typography';
import type { AdFormOption } from '@/config/adFormTypes';
import { KEYBOARD_BEHAVIOR } from '@/config/device';
import { isSameOption } from './options';
import { useDropDownPage } from './useDropDownPage';

/** The page with the options of a field. */
export function CreationDropDownPage() {
  const { t } = useTranslation();
  const { title, isSearchable, searchText, setSearchText, ...options } = useDropDownPage();

  // Runs once on mount, so a keyboard left open by the form goes away, while the search field can
  // still open it afterwards.
  useEffect(() => Keyboard.dismiss(), []);

  return (
    <SafeAreaViewContainer>
      <AboveKeyboard behavior={KEYBOARD_BEHAVIOR}>
        <Header pageTitle={title} />
        {isSearchable && (
          <SearchBox>
            <SearchField placeholder={t('search')} value={searchText} onChangeText={setSearchText} />
          </SearchBox>
        )}
        <ScreenPressGuard>
          {options.popular.length || options.others.length ? (
            <Options {...options} />
          ) : (
            <EmptyPage text="no_messages_found" maxWidth={100} />
          )}
        </ScreenPressGuard>
      </AboveKeyboard>
    </SafeAreaViewContainer>
  );
}

/**
 * Derived from what the hook returns, so a member renamed there fails to compile here.
 */
type OptionsProps = Pick<
  ReturnType<typeof useDropDownPage>,
  'popular' | 'others' | 'isTitled' | 'shownChoice' | 'isLocating' | 'handlePress'
>;

function Options({ popular, others, isTitled, shownChoice, isLocating, handlePress }: OptionsProps) {
  const { t } = useTranslation();

  // Shared by the popular rows in the header and the list items. The key is needed for the popular
  // ones, which come from a plain map; FlatList takes its own from keyExtractor.
  const row = (option: AdFormOption, testId: string) => {
    // The ids are compared as texts, so a saved "13" marks the option with id 13. The marked row
    // is also the one that shows the loading state while its town is looked up.
    const isChosen = isSameOption(option.id, shownChoice);
    return (
      <FilterItemButton
        key={option.id}
        testId={testId}
        title={option.title?.translated}
        isSelected={isChosen}
        isLoading={isChosen && isLocating}
        action={() => handlePress(option)}
        style={{ marginBottom: 4 }}
      />
    );
  };

  // The popular options are in the header, so they scroll with the others and appear even if there
  // are no others. They are all rendered at once, as initialNumToRender counts list items alone.
  // Without "handled", the first press on a row while searching would just close the keyboard.
  return (
    <FlatList
      data={others}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => row(item, 'option-item-other')}
      ListHeaderComponent={
        <>
          {isTitled && <SectionTitle weight="medium">{t('popular_filters')}</SectionTitle>}
          {popular.map((option) => row(option, 'option-item-popular'))}
          {isTitled && <SectionTitle weight="medium">{t('other_filters')}</SectionTitle>}
        </>
      }
      initialNumToRender={10}
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{ paddingHorizontal: 16, paddingTop: 16, paddingBottom: 450 }}
    />
  );
}

const AboveKeyboard = styled.KeyboardAvoidingView`
  flex: 1;
`;

const SearchBox = styled.View`
  margin: 16px;
`;

const SectionTitle = styled(Subtitle1)`
  margin: 16px 0 8px;
  color: ${({ theme }) => theme.colors.labelColor1};
`;
