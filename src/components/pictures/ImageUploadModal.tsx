/*
 * Lets the user take or choose photos, uploads them through useImageUpload and hands the stored
 * files to the parent. The hook's view decides what is drawn: an indicator alone while uploading,
 * otherwise the two buttons, with an error and a retry above them after a failure. The parent owns
 * the visibility; this component asks for a change through setModalVisibility, for example after
 * an upload or when a lost photo turns up on mount.
 */
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import type { UploadedFile } from '@/api/uploadFile';
import { announce } from '@/platform/announce';
import { useEffectEvent } from '@/platform/useEffectEvent';
import SimpleButton from '../buttons/SimpleButton';
import { LoadingIndicator } from '../states/LoadingIndicator';
import { Body1 } from '../text/Typography';
import CustomModal from '../windows/CustomModal';
import { useImageUpload } from './useImageUpload';

type Props = {
  modalVisibility: boolean;
  setModalVisibility: (isVisible: boolean) => void;
  selectionLimit: number;
  onImageUpload: (files: UploadedFile[]) => void;
  uploadTemplate: string;
  /**
   * Says where a photo belongs: one taken before the system ended the app is uploaded only by a
   * modal with the same place.
   */
  place: string;
  readTyped?: () => unknown;
};

export default function ImageUploadModal({
  modalVisibility,
  setModalVisibility,
  selectionLimit,
  onImageUpload,
  uploadTemplate,
  place,
  readTyped,
}: Props) {
  const { t } = useTranslation();
  const { view, openCamera, openLibrary, uploadLostPhotos, retry, discard } = useImageUpload({
    selectionLimit,
    uploadTemplate,
    place,
    readTyped,
    onUploaded: (files) => {
      onImageUpload(files);
      setModalVisibility(false);
      announce(`${t('photo')}: ${files.length}`);
    },
  });

  // Runs once on mount, even while the modal is hidden, and can open it for a photo left from an
  // earlier run of the app.
  const restoreUpload = useEffectEvent(() => uploadLostPhotos(() => setModalVisibility(true)));
  useEffect(() => {
    restoreUpload();
  }, []);

  // Closing calls discard, so an answer that arrives later isn't handed to the parent.
  return (
    <CustomModal
      name={t('photo')}
      withCloseButton
      modalVisibility={modalVisibility}
      setModalVisibility={setModalVisibility}
      onCloseAction={discard}
    >
      <Content>
        {view === 'uploading' && <LoadingIndicator size="small" />}
        {view === 'error' && (
          <>
            <ErrorText role="alert">{t('error')}</ErrorText>
            <ButtonRow>
              <SimpleButton type="primary" text={t('retry')} onPress={retry} />
            </ButtonRow>
          </>
        )}
        {/* also after a failure: another photo may work */}
        {view !== 'uploading' && (
          <>
            <ButtonRow>
              <SimpleButton
                type="primary"
                text={t('camera')}
                onPress={openCamera}
                testID="button-open-camera"
              />
            </ButtonRow>
            <ButtonRow>
              <SimpleButton
                type="primary"
                text={t('from_library')}
                onPress={openLibrary}
                testID="button-open-library-images"
              />
            </ButtonRow>
          </>
        )}
      </Content>
    </CustomModal>
  );
}

/**
 * 108 is the height with the two buttons: 8 + 40 + 12 + 40 + 8. The content therefore doesn't
 * shrink while only the indicator is shown.
 */
const Content = styled.View`
  min-height: 108px;
  justify-content: center;
  gap: 12px;
  padding: 8px 12px;
`;

const ButtonRow = styled.View`
  height: 40px;
`;

const ErrorText = styled(Body1)`
  text-align: center;
  color: ${({ theme }) => theme.colors.red};
`;
