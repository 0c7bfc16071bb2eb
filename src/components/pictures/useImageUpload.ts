import { useRef, useState } from 'react';
import { type UploadedFile, uploadFile } from '@/api/uploadFile';
import { SentryCustomEventsEnum } from '@/config/errorTexts';
import { i18n } from '@/i18n/i18n';
import { showAlert } from '@/platform/alert';
import { errorAsJson } from '@/platform/errorAsJson';
import { captureMessage } from '@/platform/errorReporter';
import type { LocalFile } from '@/platform/files';
import { findLostPhotos, type PickedPhoto, pickPhotos, scalePhotosDown, takePhoto } from '@/platform/photos';
import { clearPendingPhoto, readPendingPhoto, storePendingPhoto } from './pendingPhoto';

type Props = {
  selectionLimit: number;
  uploadTemplate: string;
  onUploaded: (files: UploadedFile[]) => void;
  /** Names what the photos are for, such as one conversation. */
  place: string;
  /** Typed values that would be lost if the system ended the app while the camera is open. */
  readTyped?: () => unknown;
};

export function useImageUpload(props: Props) {
  const { selectionLimit, uploadTemplate, onUploaded, place, readTyped } = props;
  const [view, setView] = useState<'idle' | 'uploading' | 'error'>('idle');
  // the answer of an earlier upload is ignored after a new one, or after the window was closed
  const run = useRef(0);
  /** A photo from the camera exists nowhere else, so it is kept until it is uploaded or another one is chosen. */
  const unsent = useRef<LocalFile[]>([]);

  const begin = () => {
    run.current += 1;
    const own = run.current;
    return () => run.current === own;
  };

  const send = async (files: LocalFile[], isCurrent: () => boolean) => {
    setView('uploading');
    let uploaded: UploadedFile[];
    try {
      uploaded = await uploadFile(files, uploadTemplate);
    } catch (error) {
      captureMessage(`${SentryCustomEventsEnum.UPLOAD_IMAGE_ERROR}: ${errorAsJson(error)}`);
      if (!isCurrent()) return;
      unsent.current = files;
      setView('error');
      return;
    }
    if (!isCurrent()) return;
    unsent.current = [];
    setView('idle');
    onUploaded(uploaded);
  };

  const upload = async (picked: PickedPhoto[], isCurrent: () => boolean) => {
    const photos = picked.slice(0, selectionLimit);
    if (photos.length < picked.length) showAlert(i18n.t('photo_limit', { count: selectionLimit }));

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
    if (files.length) await send(files, isCurrent);
    else setView('idle');
  };

  const choose = async (pick: () => Promise<PickedPhoto[]>) => {
    const isCurrent = begin();
    let photos: PickedPhoto[];
    storePendingPhoto(place, readTyped?.());
    try {
      photos = await pick();
    } catch {
      if (isCurrent()) setView('error');
      return;
    } finally {
      clearPendingPhoto();
    }
    if (photos.length && isCurrent()) await upload(photos, isCurrent);
  };

  return {
    view,
    openCamera: () => choose(takePhoto),
    openLibrary: () => choose(() => pickPhotos(selectionLimit)),
    /** Uploads photos that were taken or chosen here before the system ended the app. */
    uploadLostPhotos: async (show: () => void) => {
      if (!(await readPendingPhoto(place))) return;
      clearPendingPhoto();
      const photos = await findLostPhotos().catch(() => []);
      if (!photos.length) return;
      show();
      await upload(photos, begin());
    },
    retry: () => (unsent.current.length ? send(unsent.current, begin()) : setView('idle')),
    discard: () => {
      run.current += 1;
      setView((current) => (current === 'uploading' ? 'idle' : current));
    },
  };
}
