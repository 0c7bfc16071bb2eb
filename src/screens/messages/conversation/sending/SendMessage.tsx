import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import styled, { useTheme } from 'styled-components/native';
import { UPLOAD_ORVANIMEDIA_TEMPLATES } from '@/api/uploadFile';
import Icon from '@/components/Icon';
import { Pressable } from '@/components/Pressable';
import { ImageThumbnail } from '@/components/pictures/ImageThumbnail';
import ImageUploadModal from '@/components/pictures/ImageUploadModal';
import { IMAGE_UPLOAD_LIBRARY_LIMIT, MAX_MESSAGE_LENGTH_CHARACTERS } from '@/config/limits';
import { useIsKeyboardVisible } from '@/hooks/useIsKeyboardVisible';
import { keepKeyboardOpen } from '@/platform/keyboard';
import { MessageInput } from './MessageInput';
import { type SendMessageProps, useSendMessage } from './useSendMessage';

const TOUCH_AREA = 10;
const ROOM = 10;

export function SendMessage(props: SendMessageProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const box = useSendMessage(props);
  const { pictures } = box;
  const { bottom } = useSafeAreaInsets();
  const isKeyboardVisible = useIsKeyboardVisible({ early: true });
  const hasPictures = pictures.length > 0;

  return (
    <View>
      {hasPictures && (
        <Strip>
          <StripActions>
            <Pressable aria-label={t('ad_add_photo')} hitSlop={TOUCH_AREA} onPress={box.attach}>
              <Icon name="image" size={24} color={colors.labelColor1} />
            </Pressable>
            <Pressable
              aria-label={t('remove_all_photos')}
              hitSlop={TOUCH_AREA}
              onPress={box.removeAllPictures}
            >
              <Icon name="close" size={24} color={colors.blue} />
            </Pressable>
          </StripActions>
          <Band horizontal showsHorizontalScrollIndicator={false} keyboardShouldPersistTaps="handled">
            {pictures.map((picture, position) => (
              <ImageThumbnail
                key={picture.id}
                uri={picture.uri}
                name={`${t('photo')} ${position + 1}`}
                onRemovePress={() => box.removePicture(picture)}
              />
            ))}
          </Band>
        </Strip>
      )}
      <InputRow
        $isBelowStrip={hasPictures}
        style={{ paddingBottom: ROOM + (isKeyboardVisible ? 0 : bottom) }}
      >
        {!hasPictures && (
          <Control aria-label={t('ad_add_photo')} hitSlop={TOUCH_AREA} onPress={box.attach}>
            <Icon name="attachment" size={24} color={colors.blue} />
          </Control>
        )}
        <MessageInput
          value={box.text}
          onChangeText={box.onChangeText}
          placeholder={t('type_message')}
          maxLength={MAX_MESSAGE_LENGTH_CHARACTERS}
        />
        <Control
          {...keepKeyboardOpen}
          aria-label={t('send')}
          aria-busy={box.isSending}
          hitSlop={TOUCH_AREA}
          onPress={box.handleSend}
          testID="chat-send"
        >
          <Icon name="send_message" size={24} color={box.canSend ? colors.blue : colors.labelColor3} />
        </Control>
      </InputRow>
      <ImageUploadModal
        modalVisibility={box.isPicking}
        setModalVisibility={box.setIsPicking}
        selectionLimit={IMAGE_UPLOAD_LIBRARY_LIMIT}
        uploadTemplate={UPLOAD_ORVANIMEDIA_TEMPLATES.web}
        place={`conversation with ${props.contactUserId}`}
        onImageUpload={box.addPictures}
      />
    </View>
  );
}

const Strip = styled.View`
  padding: 8px 16px 0;
  border-top-left-radius: 16px;
  border-top-right-radius: 16px;
  background-color: ${({ theme }) => theme.colors.cardBackground};
`;

const StripActions = styled.View`
  flex-direction: row;
  justify-content: space-between;
`;

const Band = styled.ScrollView.attrs({ contentContainerStyle: { gap: 8, alignItems: 'center' } })`
  height: 98px;
`;

const InputRow = styled.View<{ $isBelowStrip: boolean }>`
  flex-direction: row;
  align-items: flex-end;
  gap: 12px;
  padding: ${ROOM}px 16px;
  border-top-left-radius: ${({ $isBelowStrip }) => ($isBelowStrip ? 0 : 16)}px;
  border-top-right-radius: ${({ $isBelowStrip }) => ($isBelowStrip ? 0 : 16)}px;
  background-color: ${({ theme }) => theme.colors.cardBackground};
`;

// as high as a line of the field
const Control = styled(Pressable)`
  height: 40px;
  justify-content: center;
`;
