/*
 * Joins the video links stored in the form with the tile list, a preview and the window that adds
 * a link. The form holds the list, while local state holds only whether the window is open and
 * which link is previewed. Additions, removals and a new order are written to the form as whole
 * new arrays, which come back as tiles.
 */
import { memo, useState } from 'react';
import { MAX_BUSINESS_MEDIA_UPLOAD_LENGTH } from '@/config/adForm';
import type { AdVideo } from '@/config/adFormTypes';
import { useFieldController } from '../fields/useFieldController';
import type { FieldProps } from '../types';
import { MediaDraggableList } from './MediaDraggableList';
import { uniqueKeys } from './uniqueKeys';
import { VideoPreview } from './VideoPreview';
import { VideoUploadModal } from './VideoUploadModal';

const NO_VIDEOS: AdVideo[] = [];

/** Links to videos on other sites. Nothing is uploaded. */
export const VideoUpload = memo(function VideoUpload({ field, form, scroll }: FieldProps) {
  const path = `${field.feature.id}.value.videos` as const;
  const { value, formError, onFormFieldChange } = useFieldController<AdVideo[]>(form, path);
  const [isAdding, setIsAdding] = useState(false);
  // An empty string means that no preview is open.
  const [previewUrl, setPreviewUrl] = useState('');
  const videos = value ?? NO_VIDEOS;
  // Keys belong to the rendered videos, so a dragged order is mapped back through both. The same
  // link twice gives "link" and "link 1".
  const keys = uniqueKeys(videos.map(({ video_url }) => video_url));
  // Read when an event happens, so that adding or removing builds on the form's current list.
  const latest = (): AdVideo[] => form.getValues(path) ?? NO_VIDEOS;

  return (
    <>
      <MediaDraggableList
        type="video"
        tiles={videos.map(({ thumbnail_url }, index) => ({
          key: keys[index] as string,
          thumbnail: thumbnail_url,
        }))}
        maxItemsAllowed={field.validator.range.max || MAX_BUSINESS_MEDIA_UPLOAD_LENGTH}
        error={formError?.message}
        scroll={scroll}
        onPressItem={(index) => setPreviewUrl(videos[index]?.video_url ?? '')}
        onPressItemRemoveBtn={(index) => onFormFieldChange(latest().filter((_, place) => place !== index))}
        onPressUploadButton={() => setIsAdding(true)}
        onDragItemEnd={(order) => onFormFieldChange(order.map((key) => videos[keys.indexOf(key)] as AdVideo))}
      />
      {!!previewUrl && <VideoPreview url={previewUrl} onClose={() => setPreviewUrl('')} />}
      <VideoUploadModal
        isVisible={isAdding}
        setIsVisible={setIsAdding}
        onAdd={(video) => onFormFieldChange([...latest(), video])}
      />
    </>
  );
});
