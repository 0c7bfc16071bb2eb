/*
 * Draws the search field alone on a page inside a fading modal. Visibility belongs to the parent:
 * a press passed on by the field or a system request to close only calls setVisibility, and the
 * modal goes when the parent passes false.
 */
import { Modal } from 'react-native';
import styled from 'styled-components/native';
import { SUPPORTED_ORIENTATIONS } from '@/config/constants';
import type { ScreenNamesEnum } from '@/config/screenNames';
import { SearchInput } from './SearchInput';

type AutocompleteModalProps = {
  visibility: boolean;
  setVisibility: (isVisible: boolean) => void;
  filtersAction: () => void;
  fromScreen?: ScreenNamesEnum;
};

/** Stands in for the search window, which isn't built yet. */
export function AutocompleteModal({ visibility, setVisibility, filtersAction }: AutocompleteModalProps) {
  const close = () => setVisibility(false);
  const openFilters = () => {
    // A native modal lies above the screens, so it is closed before the action, which on the home
    // page opens another screen.
    close();
    filtersAction();
  };

  return (
    <Modal
      visible={visibility}
      transparent
      animationType="fade"
      supportedOrientations={SUPPORTED_ORIENTATIONS}
      onRequestClose={close}
    >
      <Page>
        <SearchInput openAutocompleteModal={close} navigateToAllCategories={openFilters} />
      </Page>
    </Modal>
  );
}

const Page = styled.SafeAreaView`
  flex: 1;
  background-color: ${({ theme }) => theme.colors.pageBackground};
`;
