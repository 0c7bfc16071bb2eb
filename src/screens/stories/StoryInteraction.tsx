/*
 * Draws the message field with one button beside it, and switches between two modes by
 * `showSendMessage`. At rest the button is the favourite checkbox. While a message is being
 * written, an overlay covers the story, the bar rises above the keyboard and the button sends. The
 * state and the requests belong to `useStoryInteraction`; focusing the field reports the start of
 * writing, and pressing the overlay asks for its end.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import styled, { useTheme } from 'styled-components/native';
import StyledTextInput from '@/components/forms/StyledTextInput';
import Icon from '@/components/Icon';
import { Pressable } from '@/components/Pressable';
import ToastNotification from '@/components/windows/ToastNotification';
import { IS_IOS } from '@/config/device';
import { keepKeyboardOpen } from '@/platform/keyboard';
import { INTERACTION_HEIGHT } from './Story.styles';
import { type StoryInteractionProps, useStoryInteraction } from './useStoryInteraction';

/**
 * Enforced by the field itself, which takes no more characters than this.
 */
const MAX_MESSAGE_LENGTH = 500;

/** The bar below a story: a message to the seller, and the favourite button. */
export function StoryInteraction(props: StoryInteractionProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // The page starts below the top inset, but the keyboard's position is measured from the top of
  // the screen. With an inset of 40, a page of 740 ends at 780; a keyboard at 500 then needs 280
  // of padding, and without the offset it would get 240.
  const { top } = useSafeAreaInsets();
  const {
    showSendMessage,
    message,
    onChangeText,
    storyIsFavorite,
    handleAddToFavorite,
    onPressMessage,
    onKeyboardShow,
    onKeyboardDismiss,
    toastMessageState,
    toastMessage,
  } = useStoryInteraction(props);

  // The overlay comes first, so the bar stays above it, and `box-none` lets touches beside the bar
  // reach the overlay or the story. The two buttons have different keys, so React mounts a new one
  // instead of passing the pressed state from one to the other. The send icon turns blue once
  // there is text, but the button calls `onPressMessage` with an empty field too.
  return (
    <>
      {showSendMessage && (
        <Animated.View entering={FadeIn} exiting={FadeOut} style={StyleSheet.absoluteFill}>
          <Overlay testID="overlay-area" aria-label={t('close')} onPress={onKeyboardDismiss} />
        </Animated.View>
      )}
      <AboveKeyboard
        pointerEvents="box-none"
        behavior="padding"
        enabled={showSendMessage}
        keyboardVerticalOffset={top}
      >
        <Bar>
          <MessageField
            value={message}
            placeholder={t('write_message')}
            placeholderTextColor={colors.labelColor2}
            maxLength={MAX_MESSAGE_LENGTH}
            onFocus={onKeyboardShow}
            onChangeText={onChangeText}
          />
          {showSendMessage ? (
            <IconButton key="send" aria-label={t('send')} onPress={onPressMessage} {...keepKeyboardOpen}>
              <Icon name="send_message" size={24} color={message ? colors.blue : colors.white} />
            </IconButton>
          ) : (
            <IconButton
              key="favorite"
              role="checkbox"
              aria-label={t('favorites')}
              aria-checked={storyIsFavorite}
              onPress={handleAddToFavorite}
            >
              <Icon
                testID="story-favourite-icon"
                name={storyIsFavorite ? 'favorite_announcement_f' : 'favorite_announcement__2p'}
                size={32}
                color={storyIsFavorite ? colors.orange : colors.white}
              />
            </IconButton>
          )}
        </Bar>
        <ToastNotification
          showToast={toastMessage}
          message={toastMessageState.message}
          type={toastMessageState.type}
          bottomOffset={-45}
          duration={1500}
        />
      </AboveKeyboard>
    </>
  );
}

const Overlay = styled.Pressable`
  flex: 1;
  background-color: ${({ theme }) => (IS_IOS ? theme.colors.modalOverlay : theme.colors.modalOverlayAndroid)};
`;

/**
 * Fills the page, so the padding added for the keyboard pushes the bar up from the bottom.
 */
const AboveKeyboard = styled.KeyboardAvoidingView`
  position: absolute;
  inset: 0;
  justify-content: flex-end;
`;

/**
 * The same constant is the frame's bottom margin in the styles; if they differed, the bar would
 * overlap the picture or leave a gap.
 */
const Bar = styled.View`
  height: ${INTERACTION_HEIGHT}px;
  flex-direction: row;
  align-items: center;
  gap: 16px;
  padding: 0 16px;
  background-color: ${({ theme }) => theme.colors.black};
`;

const MessageField = styled(StyledTextInput)`
  padding: 0 16px;
  border-color: ${({ theme }) => theme.colors.white};
  border-radius: 20px;
  background-color: transparent;
  color: ${({ theme }) => theme.colors.white};
`;

/**
 * With the slop, a button 32 wide reacts across 52.
 */
const IconButton = styled(Pressable).attrs({
  hitSlop: { top: 15, bottom: 15, left: 10, right: 10 },
})`
  width: 32px;
  align-items: center;
`;
