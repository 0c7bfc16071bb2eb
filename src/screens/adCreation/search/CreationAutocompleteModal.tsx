/*
 * Shows the search window: a title row, the input, the state of the request and the suggestions.
 * It holds no search state of its own. The text, the results and the actions come from
 * useAutocomplete through the parent, each typed text goes back through setSearchQuery, and a
 * pressed row calls navigateToCategory. The only local part is a reference to the input, which
 * Android needs for opening the keyboard.
 */
import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import type { TextInput } from 'react-native';
import styled, { useTheme } from 'styled-components/native';
import { SearchField } from '@/components/forms/SearchField';
import Icon from '@/components/Icon';
import { Pressable } from '@/components/Pressable';
import SafeAreaViewContainer from '@/components/screen/SafeAreaViewContainer';
import EmptyPage from '@/components/states/EmptyPage';
import { FailedBlock } from '@/components/states/FailedBlock';
import { LoadingIndicator } from '@/components/states/LoadingIndicator';
import { Subtitle1 } from '@/components/text/Typography';
import { AUTOCOMPLETE } from '@/config/adForm';
import { IS_IOS, SUPPORTED_ORIENTATIONS } from '@/config/device';
import useCloseModalOnScreenBlur from '@/hooks/useCloseModalOnScreenBlur';
import { Modal } from '@/platform/Modal';
import { HitCount } from '@/search/autocomplete/HitCount';
import { AutocompleteItem } from './AutocompleteItem';
import type { useAutocomplete } from './useAutocomplete';

/**
 * Derived from the hook, because the parent spreads the hook's result into this component: a value
 * added there arrives here without another declaration.
 */
type Props = Omit<ReturnType<typeof useAutocomplete>, 'showModal'> & {
  placeholderText: string;
  /** A translation key. */
  notFoundText: string;
};

/**
 * The longest text, in characters, that the input accepts.
 */
const MAX_LENGTH = 40;

/** On Android the keyboard doesn't open if the field is focused while its window is still opening. */
const FOCUS_DELAY = 100;

/**
 * The back button, the system's request to close and the loss of screen focus all end in
 * hideModal, which also empties the query, so the window opens empty the next time.
 */
export function CreationAutocompleteModal({
  visibility,
  hideModal,
  searchQuery,
  setSearchQuery,
  inSubcategories,
  subcategories,
  isAwaited,
  isNotFound,
  failure,
  repeat,
  navigateToCategory,
  placeholderText,
  notFoundText,
}: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const input = useRef<TextInput>(null);
  // Both lists together, since they are shown as one. With 0 the hit count is left out.
  const count = inSubcategories.length + subcategories.length;
  // a notification may open another screen, which this window would cover
  useCloseModalOnScreenBlur(hideModal);

  const focusInput = () => {
    // There autoFocus on the field does the job.
    if (IS_IOS) return;
    // Focusing a field that already has the focus changes nothing, so the focus is taken away
    // first and given back after the delay.
    input.current?.blur();
    // The reference is read when the timer fires, and may be empty by then if the window was
    // closed within the delay.
    setTimeout(() => input.current?.focus(), FOCUS_DELAY);
  };

  // At most one of the failure, the loading indicator and the empty page appears: the first and
  // the last need a finished answer and exclude each other, and the indicator needs a running
  // request. Rows can still stand below a failure, because the hook keeps the previous
  // suggestions. A row's key is its position, since an entry may be null and have no id, and the
  // rows keep no state that could end up at the wrong suggestion.
  return (
    <Modal
      visible={visibility}
      aria-label={placeholderText}
      transparent
      statusBarTranslucent
      animationType="fade"
      supportedOrientations={SUPPORTED_ORIENTATIONS}
      onRequestClose={hideModal}
      onShow={focusInput}
    >
      <Page>
        <SafeAreaViewContainer bottomInsetsRemove={false}>
          <Content>
            <TitleRow>
              <BackButton aria-label={t('back')} hitSlop={12} onPress={hideModal}>
                <Icon name="arow_left_2p" size={22} color={colors.blue} />
              </BackButton>
              <Title weight="medium" role="heading" numberOfLines={1}>
                {placeholderText}
              </Title>
            </TitleRow>
            <SearchBox>
              <SearchField
                ref={input}
                testID="creation-search-input"
                placeholder={placeholderText}
                value={searchQuery}
                onChangeText={setSearchQuery}
                maxLength={MAX_LENGTH}
                autoFocus={IS_IOS}
              />
            </SearchBox>
            {failure && <FailedBlock margin={0} error={failure} retry={repeat} />}
            {isAwaited && <LoadingIndicator size="small" />}
            {isNotFound && <EmptyPage text={notFoundText} maxWidth={300} />}
            {!!count && <HitCount count={count} />}
            <Rows>
              {inSubcategories.map((hit, position) => (
                <AutocompleteItem
                  key={`in-${position}`}
                  type={AUTOCOMPLETE.IN_SUBCATEGORIES}
                  element={hit?.subcategory}
                  searchQuery={hit?.text ?? searchQuery}
                  navigateToCategory={navigateToCategory}
                />
              ))}
              {subcategories.map((subcategory, position) => (
                <AutocompleteItem
                  key={`named-${position}`}
                  type={AUTOCOMPLETE.SUBCATEGORIES}
                  element={subcategory}
                  searchQuery={searchQuery}
                  navigateToCategory={navigateToCategory}
                />
              ))}
            </Rows>
          </Content>
        </SafeAreaViewContainer>
      </Page>
    </Modal>
  );
}

/**
 * The window itself is transparent, so this background is what hides the screen behind it.
 */
const Page = styled.View`
  flex: 1;
  background-color: ${({ theme }) => theme.colors.pageBackground};
`;

const Content = styled.View`
  flex: 1;
  padding: 14px 16px 0;
`;

const TitleRow = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: center;
`;

/**
 * Taken out of the row's layout, so that the title is centred on the whole width. The z-index
 * keeps it above the title, which is drawn later.
 */
const BackButton = styled(Pressable)`
  position: absolute;
  left: 0;
  z-index: 1;
`;

/**
 * Leaves an eighth of the row free on each side for the back button. On a screen 360 wide the row
 * has 328, the title gets at most 246, and 41 remain beside it for an icon of 22.
 */
const Title = styled(Subtitle1)`
  max-width: 75%;
  color: ${({ theme }) => theme.colors.labelColor1};
`;

const SearchBox = styled.View`
  margin-top: 12px;
`;

/**
 * With 'handled' a tap on a suggestion works while the keyboard is open. By default the first tap
 * would only close the keyboard.
 */
const Rows = styled.ScrollView.attrs({
  keyboardShouldPersistTaps: 'handled',
  showsVerticalScrollIndicator: false,
})`
  flex: 1;
  margin-top: 16px;
`;
