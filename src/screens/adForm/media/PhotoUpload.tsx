/*
 * Connects the photo state of usePhotoUploadActions with the tile list, the upload window and the
 * animation warning. A press on the upload tile opens the window, whose uploaded files go to the
 * hook; the hook writes them to the form and returns the new tiles. A removal may first open the
 * warning, and removeWarned then completes it.
 */
import { memo } from 'react';
import { UPLOAD_ORVANIMEDIA_TEMPLATES } from '@/api/uploadFile';
import ImageUploadModal from '@/components/pictures/ImageUploadModal';
import type { FieldProps } from '../types';
import { AnimationWarningModal } from './AnimationWarningModal';
import { MediaDraggableList } from './MediaDraggableList';
import { usePhotoUploadActions } from './usePhotoUploadActions';

export const PhotoUpload = memo(function PhotoUpload({ field, form, setError, scroll }: FieldProps) {
  const photos = usePhotoUploadActions({ field, form, setError });
  // Their difference is how many photos can still be picked: with 3 tiles and a limit of 10, the
  // window lets the user select 7.
  const { tiles, maxItemsAllowed } = photos;

  return (
    <>
      <MediaDraggableList
        type="photo"
        tiles={tiles}
        maxItemsAllowed={maxItemsAllowed}
        error={photos.currentError}
        isRequired={field.validator.required}
        scroll={scroll}
        onPressItem={photos.onPressItem}
        onPressItemRemoveBtn={photos.onPressItemRemoveBtn}
        onPressUploadButton={() => photos.setModalVisibility(true)}
        onDragItemEnd={photos.onDragItemEnd}
      />
      <ImageUploadModal
        modalVisibility={photos.modalVisibility}
        setModalVisibility={photos.setModalVisibility}
        selectionLimit={maxItemsAllowed - tiles.length}
        onImageUpload={photos.onImageUpload}
        uploadTemplate={UPLOAD_ORVANIMEDIA_TEMPLATES.default}
        place={photos.place}
        readTyped={photos.readTyped}
      />
      <AnimationWarningModal
        isVisible={photos.isAnimationWarned}
        onClose={photos.closeAnimationWarning}
        onRemove={photos.removeWarned}
      />
    </>
  );
});
