/*
 * Draws the search window as a transparent modal over the current screen. State and actions come
 * from one hook, called once here: the search panel takes its share as single props, while the
 * list below receives the whole result spread. A ref ties the modal to the text field, so that the
 * keyboard can open as soon as the window is shown.
 */
import { type RefObject, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import type { TextInput } from 'react-native';
import styled from 'styled-components/native';
import SafeAreaViewContainer from '@/components/screen/SafeAreaViewContainer';
import { IS_IOS, KEYBOARD_BEHAVIOR, SUPPORTED_ORIENTATIONS } from '@/config/device';
import { Modal } from '@/platform/Modal';
import { SearchPanel } from '@/search/SearchPanel';
import { Hits } from './Hits';
import { type AutocompleteProps, useOlderAutocomplete } from './useOlderAutocomplete';

/** Milliseconds until a field in a new Android window can open the keyboard. */
const TIME_TO_OPEN = 100;

const testIDs = {
  back: 'back-button',
  clear: 'autocomplete-clear-button',
  filters: 'autocomplete-filter-button',
};

/**
 * Runs from the modal's `onShow`, because the field can't take the focus before its window exists.
 */
const focusField = (field: RefObject<TextInput | null>) => {
  if (IS_IOS) {
    field.current?.focus();
    return;
  }
  // The blur comes first, since a field that already counts as focused ignores another focus call.
  // The ref is read again when the timer ends, so a window closed within those 100 ms is passed
  // over.
  field.current?.blur();
  setTimeout(() => field.current?.focus(), TIME_TO_OPEN);
};

/** The search window of the older search. Visible while `autocompleteVisibility` is set; sends no requests before. */
export function Autocomplete(props: AutocompleteProps) {
  const search = useOlderAutocomplete(props);
  const { t } = useTranslation();
  const field = useRef<TextInput>(null);

  return (
    <Modal
      visible={search.isVisible}
      transparent
      animationType="fade"
      supportedOrientations={SUPPORTED_ORIENTATIONS}
      onRequestClose={search.handleClose}
      onShow={() => focusField(field)}
    >
      <Frame>
        <SafeAreaViewContainer>
          <Page>
            <SearchPanel
              ref={field}
              testIDs={testIDs}
              value={search.text}
              onChangeText={search.setText}
              onSubmitEditing={search.handleNavigation}
              onBack={search.handleClose}
              onOpenFilters={search.handleOpenFilters}
              filtersLabel={t('filters')}
            />
            <Hits {...search} />
          </Page>
        </SafeAreaViewContainer>
      </Frame>
    </Modal>
  );
}

const Frame = styled.KeyboardAvoidingView.attrs({ behavior: KEYBOARD_BEHAVIOR })`
  flex: 1;
`;

const Page = styled.View`
  flex: 1;
  padding: 14px 7px 0 16px;
  background-color: ${({ theme }) => theme.colors.pageBackground};
`;
