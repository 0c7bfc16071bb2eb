/*
 * Joins the search logic of useAutocomplete with its window: a modal with the search panel on top
 * and the suggestions below. AutocompleteModal calls the hook and hands its results, together with
 * its own props, to AutocompleteView, which keeps no state. Typed text goes to the hook through
 * `setInputValue`, and what the hook returns goes down to SuggestionsList.
 */
import { useCallback } from 'react';
import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import SafeAreaViewContainer from '@/components/screen/SafeAreaViewContainer';
import { UniqTestIdEnum } from '@/components/testIds';
import { IS_IOS, KEYBOARD_BEHAVIOR, SUPPORTED_ORIENTATIONS } from '@/config/device';
import type { ScreenNamesEnum } from '@/config/screenNames';
import useCloseModalOnScreenBlur from '@/hooks/useCloseModalOnScreenBlur';
import { GestureRoot } from '@/platform/GestureRoot';
import { Modal } from '@/platform/Modal';
import { SearchPanel } from '../SearchPanel';
import { SuggestionsList } from './SuggestionsList';
import { useAutocomplete } from './useAutocomplete';

type AutocompleteModalProps = {
  visibility: boolean;
  /**
   * The view calls it only with `false`; opening the window is up to the caller.
   */
  setVisibility: (isVisible: boolean) => void;
  /** What the filters button of the screen below does. */
  filtersAction: () => void;
  /**
   * Not used by the view, only passed to useAutocomplete with the other props.
   */
  fromScreen?: ScreenNamesEnum;
};

/**
 * The back and filters buttons get no identifier from this set, and the text field gets its own
 * through `testID`.
 */
const testIDs = { clear: UniqTestIdEnum.AUTOCOMPLETE.CLEAR_QUERY };

/** The search window with its suggestions. Mount it only while it is open, so that it starts with fresh state. */
export function AutocompleteModal(props: AutocompleteModalProps) {
  // The hook's results are spread last, so they would win over a prop of the same name.
  return <AutocompleteView {...props} {...useAutocomplete(props)} />;
}

function AutocompleteView({
  visibility,
  setVisibility,
  inputValue,
  setInputValue,
  handleBackAction,
  suggestions,
  handleSelectSuggestion,
  boosterChunks,
  filtersAction,
  sendAnalyticEventForBooster,
  onSubmitEditing,
  history,
  emptyState,
  failure,
  repeat,
}: AutocompleteModalProps & ReturnType<typeof useAutocomplete>) {
  const { t } = useTranslation();
  // Keeps its identity as long as `setVisibility` does, so that the blur hook doesn't get a new
  // callback on each render.
  const close = useCallback(() => setVisibility(false), [setVisibility]);
  // a favourite button may open the sign-in, a notification any screen: the window would cover it
  useCloseModalOnScreenBlur(close);

  // The window covers the screen, so it closes before the action; whatever the action shows there
  // would otherwise be hidden.
  const openFilters = () => {
    close();
    filtersAction();
  };

  // There are two ways back: the system's request, such as the Android back button, closes the
  // window directly, while the arrow in the panel runs the hook's `handleBackAction`. The list is
  // mounted if there is typed text or a history; with neither, the space under the panel stays
  // empty.
  return (
    <Modal
      visible={visibility}
      aria-label={t('search')}
      transparent
      statusBarTranslucent
      animationType="fade"
      supportedOrientations={SUPPORTED_ORIENTATIONS}
      onRequestClose={close}
    >
      {/* on Android a modal needs a gesture root of its own: the photos on the cards are swiped */}
      <GestureRoot style={{ flex: 1 }}>
        <Frame>
          <SafeAreaViewContainer bottomInsetsRemove={false}>
            <Page>
              <SearchPanel
                testID={UniqTestIdEnum.AUTOCOMPLETE.QUERY}
                testIDs={testIDs}
                value={inputValue}
                onChangeText={setInputValue}
                onSubmitEditing={onSubmitEditing}
                autoFocus={IS_IOS}
                onBack={handleBackAction}
                onOpenFilters={openFilters}
                filtersLabel={t('search_in_categories')}
              />
              {(!!inputValue || history) && (
                <SuggestionsList
                  suggestionsResponse={suggestions}
                  handleSelectSuggestion={handleSelectSuggestion}
                  inputValue={inputValue}
                  boosterChunks={boosterChunks}
                  sendAnalyticEventForBooster={sendAnalyticEventForBooster}
                  history={history}
                  emptyState={emptyState}
                  failure={failure}
                  repeat={repeat}
                />
              )}
            </Page>
          </SafeAreaViewContainer>
        </Frame>
      </GestureRoot>
    </Modal>
  );
}

/**
 * The modal itself is transparent, so the background has to be drawn here. The frame also makes
 * way for the keyboard, in the manner that `KEYBOARD_BEHAVIOR` sets.
 */
const Frame = styled.KeyboardAvoidingView.attrs({ behavior: KEYBOARD_BEHAVIOR })`
  flex: 1;
  background-color: ${({ theme }) => theme.colors.pageBackground};
`;

/**
 * One side padding for the panel and the list, so that their edges line up.
 */
const Page = styled.View`
  flex: 1;
  padding: 0 16px;
`;
