/*
 * Keeps the photo names of one form field and derives from them the tiles and the actions on them.
 * Uploads, drags and removals each write a complete new array to the form, and a photo that may
 * have become the cover then goes to premoderateAd. Previews of fresh uploads are held in a ref,
 * outside the form. If the advert has an animation, a removal that leaves too few photos waits for
 * a confirmation.
 */
import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { draftRecord } from '@/adverts/draft/localDraft';
import type { UploadedFile } from '@/api/uploadFile';
import { MAX_FREE_IMAGES } from '@/config/limits';
import {
  type ImagesLoadingCache,
  SIMPLE_URI_PATH,
  THUMBOR_SMALL_PATH,
  UPLOAD_URI_PATH,
} from '@/config/pictures';
import { ScreenNamesEnum } from '@/config/screenNames';
import { announceDone } from '@/i18n/announceDone';
import { useAuth } from '@/platform/account/auth';
import { openRoute } from '@/routes/openRoute';
import { setAdFormVars } from '@/state/adForm';
import { changedValues, photoPlace } from '../draft/unsavedEdits';
import { useAdPremoderate } from '../fields/useAdPremoderate';
import { useFieldController } from '../fields/useFieldController';
import { maxPhotos } from '../rules';
import type { FieldProps } from '../types';
import type { MediaTile } from './MediaDraggableList';
import { uniqueKeys } from './uniqueKeys';

/** An animation needs at least this many photos. */
const MIN_ANIMATED_PHOTOS = 2;
const NO_PHOTOS: string[] = [];

/** The advert's photos by their names on the server, the cover first. */
export function usePhotoUploadActions({
  field,
  form,
  setError,
}: Pick<FieldProps, 'field' | 'form' | 'setError'>) {
  const { t } = useTranslation();
  const isBusiness = !!useAuth().currentUser?.businessPlan;
  const path = `${field.feature.id}.value` as const;
  const { value, formError, onFormFieldChange } = useFieldController<string[]>(form, path);
  const { premoderateAd } = useAdPremoderate(setError);
  const [modalVisibility, setModalVisibility] = useState(false);
  // The photo whose removal awaits an answer, or -1 for none. The cover has index 0, so test with
  // >= 0, not for truthiness.
  const [warnedIndex, setWarnedIndex] = useState(-1);
  const imagesLoadingCache = useRef<ImagesLoadingCache['current']>({});
  /** From the answers to the uploads: these photos needn't be loaded again. */
  const thumbnails = useRef(new Map<string, string>());

  const names = value ?? NO_PHOTOS;
  const keys = uniqueKeys(names);
  const maxItemsAllowed = maxPhotos(isBusiness);
  // Reads the form at the time of the call, since an upload may end after the list has changed.
  const latest = (): string[] => form.getValues(path) ?? NO_PHOTOS;

  const checkCover = ([cover]: string[]) => {
    // The callback tells whether this photo is still the cover by then. An empty list has no cover
    // to check.
    if (cover) premoderateAd({ images: [cover] }, () => latest()[0] === cover);
  };

  const remove = (index: number) => {
    const rest = latest().filter((_, place) => place !== index);
    // Must precede checkCover, whose callback compares the cover with the form's list.
    onFormFieldChange(rest);
    announceDone('deleted');
    if (index === 0) checkCover(rest);
  };

  return {
    maxItemsAllowed,
    currentError: formError?.message,
    tiles: names.map(
      (name, index): MediaTile => ({
        key: keys[index] as string,
        thumbnail: thumbnails.current.get(name) ?? THUMBOR_SMALL_PATH + SIMPLE_URI_PATH + name,
        isBlurred: !isBusiness && index >= MAX_FREE_IMAGES,
        labelText: index === 0 ? t('main_photo') : undefined,
      }),
    ),
    modalVisibility,
    setModalVisibility,
    place: photoPlace(setAdFormVars()),
    readTyped: () =>
      setAdFormVars().edit.editAdId ? changedValues(form) : draftRecord(setAdFormVars(), form.getValues()),
    onImageUpload: (files: UploadedFile[]) => {
      // Comes before the form change, because filling a ref renders nothing: the render caused by
      // that change then finds the previews.
      for (const file of files) thumbnails.current.set(file.filenameWithMetadata, file.thumbnailBase64);
      const added = files.map(({ filenameWithMetadata }) => filenameWithMetadata);
      // Photos above the limit are dropped from the end: with a limit of 10, 8 photos and 4 new
      // ones keep the first 2 of the new.
      const all = [...latest(), ...added].slice(0, maxItemsAllowed);
      onFormFieldChange(all);
      checkCover(all);
    },
    onDragItemEnd: (order: string[]) => {
      // Two photos named "a" have the keys "a" and "a 1"; the order "a 1", "a" gives the indexes 1
      // and 0, so neither is lost.
      const ordered = order.map((key) => names[keys.indexOf(key)] as string);
      onFormFieldChange(ordered);
      checkCover(ordered);
    },
    onPressItem: (index: number) =>
      openRoute(ScreenNamesEnum.SUBCATEGORY_AD_PHOTO, {
        imageItems: names.map((name) => UPLOAD_URI_PATH + name),
        sliderIndex: index + 1,
        setSliderIndex: () => {},
        imagesLoadingCache,
      }),
    onPressItemRemoveBtn: (index: number) => {
      // With 2 photos a removal would leave 1, so it needs the warning; with 3 it leaves 2 and
      // goes ahead.
      const losesAnimation = setAdFormVars().hasAnimation && names.length <= MIN_ANIMATED_PHOTOS;
      if (losesAnimation) setWarnedIndex(index);
      else remove(index);
    },
    isAnimationWarned: warnedIndex >= 0,
    closeAnimationWarning: () => setWarnedIndex(-1),
    removeWarned: () => {
      setWarnedIndex(-1);
      // Still the old index, although it was reset above: the new state is only seen by the next
      // render.
      remove(warnedIndex);
    },
  };
}
