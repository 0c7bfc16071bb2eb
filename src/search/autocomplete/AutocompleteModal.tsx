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
  setVisibility: (isVisible: boolean) => void;
  /** Where the host's own filter button leads. */
  filtersAction: () => void;
  fromScreen?: ScreenNamesEnum;
};

const testIDs = { clear: UniqTestIdEnum.AUTOCOMPLETE.CLEAR_QUERY };

/** The window that turns a typed text into a search. Mount it only while it is open: each opening starts afresh. */
export function AutocompleteModal(props: AutocompleteModalProps) {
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
  const close = useCallback(() => setVisibility(false), [setVisibility]);
  // a heart leads to the sign-in, a notification anywhere: the window would lie over what they open
  useCloseModalOnScreenBlur(close);

  const openFilters = () => {
    close();
    filtersAction();
  };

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
      {/* Android's window is out of the app's own one, and the photos on its cards are turned by a drag */}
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

const Frame = styled.KeyboardAvoidingView.attrs({ behavior: KEYBOARD_BEHAVIOR })`
  flex: 1;
  background-color: ${({ theme }) => theme.colors.pageBackground};
`;

const Page = styled.View`
  flex: 1;
  padding: 0 16px;
`;
