/*
 * Passes the search text between its parent and the field. The parent owns the text, gets each
 * change through `onSearchState`, and is told through a separate callback when the user submits.
 */
import { useTranslation } from 'react-i18next';
import { Keyboard } from 'react-native';
import styled from 'styled-components/native';
import { SearchField } from '@/components/forms/SearchField';

type Props = {
  searchText: string;
  onSearchState: (text: string) => void;
  /**
   * Only ever called with true here; the parent resets the flag when the text changes.
   */
  setSearchSubmited: (isSubmited: boolean) => void;
};

const MAX_LENGTH = 50;

export function ChatSearch({ searchText, onSearchState, setSearchSubmited }: Props) {
  const { t } = useTranslation();

  return (
    <Band>
      <SearchField
        value={searchText}
        onChangeText={onSearchState}
        onSubmitEditing={() => setSearchSubmited(true)}
        placeholder={t('search_by_messages')}
        maxLength={MAX_LENGTH}
        onCleared={Keyboard.dismiss}
        clearedFrom={2}
        testID="chat-search"
      />
    </Band>
  );
}

const Band = styled.View`
  margin: 12px 16px 8px;
`;
