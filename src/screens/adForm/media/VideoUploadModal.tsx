/*
 * Takes a typed link, has readVideoLink turn it into a video and hands that to the caller. The
 * text and the error flag live here, while the caller owns the visibility. The button and the
 * keyboard's done key run the same submit, which closes the window only if the link was
 * recognised.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import styled, { useTheme } from 'styled-components/native';
import SimpleButton from '@/components/buttons/SimpleButton';
import StyledTextInput from '@/components/forms/StyledTextInput';
import { Body2 } from '@/components/text/Typography';
import CustomModal from '@/components/windows/CustomModal';
import type { AdVideo } from '@/config/adFormTypes';
import { VimeoLogo, YouTubeLogo } from '@/illustrations/VideoSites';
import { announce } from '@/platform/announce';
import { keepFocusOnEnter } from '@/platform/keyboard';
import { readVideoLink } from './videoLinks';

type Props = {
  isVisible: boolean;
  setIsVisible: (isVisible: boolean) => void;
  onAdd: (video: AdVideo) => void;
};

/**
 * Only decides when the button becomes active. A longer text can still be refused, because submit
 * relies on readVideoLink.
 */
const MIN_LINK_LENGTH = 6;

/** The window to add a video's link. If it is closed before, the typed text stays. */
export function VideoUploadModal({ isVisible, setIsVisible, onAdd }: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const [link, setLink] = useState('');
  const [isWrong, setIsWrong] = useState(false);

  const submit = () => {
    const video = readVideoLink(link);
    if (!video) {
      // The window stays open with the text in place, so the user can correct it.
      setIsWrong(true);
      return;
    }
    onAdd(video);
    // Empties the field for the next video, since the text otherwise outlives the closing of the
    // window.
    setLink('');
    setIsVisible(false);
    // The number is fixed, as one submit adds one video; it isn't the length of the list.
    announce(`${t('video')}: 1`);
  };

  return (
    <CustomModal
      name={t('video')}
      withCloseButton
      modalVisibility={isVisible}
      setModalVisibility={setIsVisible}
    >
      <Content>
        {isWrong ? (
          <Wrong role="alert">{t('video_link_error')}</Wrong>
        ) : (
          <Sites>
            <YouTubeLogo color={colors.labelColor1} />
            <VimeoLogo />
          </Sites>
        )}
        <StyledTextInput
          value={link}
          onChangeText={(text) => {
            // The first change after a refusal brings the logos back in place of the error.
            setIsWrong(false);
            setLink(text);
          }}
          placeholder={t('video_placeholder_text')}
          keyboardType="url"
          autoCapitalize="none"
          autoCorrect={false}
          returnKeyType="done"
          {...keepFocusOnEnter}
          onSubmitEditing={submit}
        />
        <ButtonRow>
          <SimpleButton
            type="primary"
            text={t('add_video_text')}
            isActive={link.length >= MIN_LINK_LENGTH}
            onPress={submit}
          />
        </ButtonRow>
      </Content>
    </CustomModal>
  );
}

const Content = styled.View`
  height: 140px;
  gap: 12px;
  padding: 8px 16px;
`;

const Sites = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: center;
  gap: 16px;
  height: 25px;
`;

/**
 * As high as the row of logos it replaces, so a short error doesn't shift the input. A longer one
 * may grow.
 */
const Wrong = styled(Body2)`
  min-height: 25px;
  text-align: center;
  color: ${({ theme }) => theme.colors.red};
`;

const ButtonRow = styled.View`
  height: 40px;
`;
