import { useTranslation } from 'react-i18next';
import { Keyboard } from 'react-native';
import styled, { useTheme } from 'styled-components/native';
import StyledTextInput from '@/components/forms/StyledTextInput';
import Icon from '@/components/Icon';
import { Pressable } from '@/components/Pressable';

type Props = {
  searchText: string;
  onSearchState: (text: string) => void;
  setSearchSubmited: (isSubmited: boolean) => void;
};

const LONGEST = 50;

export function ChatSearch({ searchText, onSearchState, setSearchSubmited }: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();

  const clear = () => {
    onSearchState('');
    Keyboard.dismiss();
  };

  return (
    <Band>
      <Glyph name="search" size={24} color={colors.labelColor2} />
      <Field
        value={searchText}
        onChangeText={onSearchState}
        onSubmitEditing={() => setSearchSubmited(true)}
        placeholder={t('search_by_messages')}
        maxLength={LONGEST}
        returnKeyType="search"
        testID="chat-search"
      />
      {searchText.length > 1 && (
        <Clear aria-label={t('delete')} hitSlop={10} onPress={clear}>
          <Icon name="close_2p" size={18} color={colors.labelColor2} />
        </Clear>
      )}
    </Band>
  );
}

const Band = styled.View`
  height: 40px;
  flex-direction: row;
  align-items: center;
  margin: 12px 16px 8px;
`;

const Glyph = styled(Icon)`
  position: absolute;
  z-index: 1;
  left: 8px;
`;

const Field = styled(StyledTextInput)`
  padding: 0 36px 0 40px;
`;

const Clear = styled(Pressable)`
  position: absolute;
  right: 12px;
`;
