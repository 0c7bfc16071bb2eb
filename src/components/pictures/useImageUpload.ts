import { useRef, useState } from 'react';
import { type UploadedFile, uploadFile } from '@/api/uploadFile';
import { SentryCustomEventsEnum } from '@/config/errorTexts';
import { i18n } from '@/i18n/i18n';
import { showAlert } from '@/platform/alert';
import { errorAsJson } from '@/platform/errorAsJson';
import { captureMessage } from '@/platform/errorReporter';
import { findLostPhotos, type PickedPhoto, pickPhotos, scalePhotosDown, takePhoto } from '@/platform/photos';

type Props = {
  selectionLimit: number;
  uploadTemplate: string;
  onUploaded: (files: UploadedFile[]) => void;
  /** Told when the camera or the library opens, and when it has closed. */
  onPicking?: (isOpen: boolean) => void;
};

export function useImageUpload({ selectionLimit, uploadTemplate, onUploaded, onPicking }: Props) {
  const [view, setView] = useState<'idle' | 'uploading' | 'error'>('idle');
  // the answer of an earlier upload is ignored after a new one, or after the window was closed
  const run = useRef(0);

  const upload = async (pick: () => Promise<PickedPhoto[]>) => {
    run.current += 1;
    const own = run.current;
    const isCurrent = () => run.current === own;

    let photos: PickedPhoto[];
    onPicking?.(true);
    try {
      photos = await pick();
    } catch {
      if (isCurrent()) setView('error');
      return;
    } finally {
      onPicking?.(false);
    }
    if (!photos.length || !isCurrent()) return;
    if (photos.length > selectionLimit) {
      photos = photos.slice(0, selectionLimit);
      showAlert(i18n.t('photo_limit', { count: selectionLimit }));
    }

    setView('uploading');
    const { files, unreadable } = await scalePhotosDown(photos);
    if (!isCurrent()) return;
    if (unreadable.length) {
      const names = unreadable.map(
        (photo) => photo.fileName ?? `${i18n.t('photo')} ${photos.indexOf(photo) + 1}`,
      );
      showAlert(i18n.t('photos_unreadable', { names: names.join(', ') }));
      const types = unreadable.map(({ mimeType }) => mimeType).join();
      captureMessage(`${SentryCustomEventsEnum.UPLOAD_IMAGE_ERROR}: unreadable ${types}`);
    }
    if (!files.length) return setView('idle');

    let uploaded: UploadedFile[];
    try {
      uploaded = await uploadFile(files, uploadTemplate);
    } catch (error) {
      captureMessage(`${SentryCustomEventsEnum.UPLOAD_IMAGE_ERROR}: ${errorAsJson(error)}`);
      if (isCurrent()) setView('error');
      return;
    }
    if (!isCurrent()) return;
    setView('idle');
    onUploaded(uploaded);
  };

  return {
    view,
    openCamera: () => upload(takePhoto),
    openLibrary: () => upload(() => pickPhotos(selectionLimit)),
    /** Uploads the photos that were chosen while the system ended the app. */
    takeUpLost: async (show: () => void) => {
      onPicking?.(false);
      const photos = await findLostPhotos().catch(() => []);
      if (!photos.length) return;
      show();
      await upload(async () => photos);
    },
    retry: () => setView('idle'),
    discard: () => {
      run.current += 1;
      setView((current) => (current === 'uploading' ? 'idle' : current));
    },
  };
}
