/*
 * Draws the photos or videos it is given as a grid of tiles, with an upload tile at the end while
 * there is room. It keeps no list of its own: presses, removals and new orders go to the caller
 * through callbacks, and the grid changes when new tiles come back as props. A drag and a move by
 * one step both end in onDragItemEnd with the complete list of keys. The form's scrolling is
 * locked for the time of a drag.
 */
import { useId, useRef } from 'react';
import { Trans, useTranslation } from 'react-i18next';
import Sortable from 'react-native-sortables';
import styled from 'styled-components/native';
import { FieldError, FieldLabel } from '@/components/forms/FieldParts';
import Icon from '@/components/Icon';
import { Pressable } from '@/components/Pressable';
import { ImageThumbnail, LONG_PRESS_MS } from '@/components/pictures/ImageThumbnail';
import { COLUMN_WIDTH } from '@/components/screen/Column';
import { Body2, Caption1 } from '@/components/text/Typography';
import Alert from '@/components/windows/Alert';
import { BUSINESS_URL } from '@/config/backends';
import { useDimensionScreen } from '@/hooks/useDimensionScreen';
import { actionLabel } from '@/i18n/actionLabel';
import { useAuth } from '@/platform/account/auth';
import { announce } from '@/platform/announce';
import { describedBy } from '@/platform/fieldError';
import { lightImpact } from '@/platform/haptics';
import { DOUBLE_PRESS_MS } from '@/platform/pressTime';
import { openExternal } from '@/routes/openExternal';
import { FieldTooltip } from '../fields/FieldTooltip';
import { maxPhotos } from '../rules';
import type { FormScroll } from '../types';

export type MediaTile = {
  /** Must not depend on the position, since tiles are dragged. */
  key: string;
  thumbnail: string;
  isBlurred?: boolean;
  labelText?: string;
};

type Props = {
  type: 'photo' | 'video';
  /**
   * In the order shown; the indexes given to the callbacks count places in this array, from 0.
   */
  tiles: MediaTile[];
  maxItemsAllowed: number;
  error?: string;
  isRequired?: boolean;
  /**
   * Locked when a drag starts and released when it ends. Without this prop nothing is locked.
   */
  scroll?: FormScroll;
  onPressItem: (index: number) => void;
  onPressItemRemoveBtn: (index: number) => void;
  onPressUploadButton: () => void;
  /** The keys in their new order. */
  onDragItemEnd: (keys: string[]) => void;
};

/**
 * Rendering and the drag result recognise the upload tile by this key, so no photo or video may
 * have it.
 */
const ADD_TILE: MediaTile = { key: 'add', thumbnail: '' };
/**
 * Sets the number of columns, not the exact width: 390 points of usable width give floor(390 /
 * 108) = 3 columns, and there is at least one.
 */
const TILE_WIDTH = 108;
const COLUMN_GAP = 4;

/** Photos or videos as tiles. A long press starts dragging a tile to another position. */
export function MediaDraggableList({
  type,
  tiles,
  maxItemsAllowed,
  error,
  isRequired,
  scroll,
  onPressItem,
  onPressItemRemoveBtn,
  onPressUploadButton,
  onDragItemEnd,
}: Props) {
  const { t } = useTranslation();
  const { width } = useDimensionScreen();
  const isBusiness = !!useAuth().currentUser?.businessPlan;
  // Limits videos as well as photos, and is the number given in the field's help text.
  const count = maxPhotos(isBusiness);
  // The lower limit decides: with 5 tiles and limits of 5 and 20, the upload tile disappears.
  const hasRoom = tiles.length < Math.min(maxItemsAllowed, count);
  const title = t(type);
  // A ref, since a new time needn't render anything. Starting at 0 lets the first press through.
  const removedAt = useRef(0);
  const errorId = useId();

  const remove = (index: number) => {
    // the second half of a double press would remove the next tile, which moves under the finger
    if (Date.now() - removedAt.current < DOUBLE_PRESS_MS) return;
    // Set at the press, even if the caller asks the user first and removes nothing yet.
    removedAt.current = Date.now();
    onPressItemRemoveBtn(index);
  };

  const nameAt = (index: number) => `${title} ${index + 1}`;
  // Moves a tile one place without a drag and announces its new position, counted from 1.
  const move = (index: number, step: 1 | -1) => {
    const order = tiles.map(({ key }) => key);
    const [moved] = order.splice(index, 1);
    const place = index + step;
    // The tile is already taken out here, so place may equal order.length, which means the end. Of
    // 3 tiles, index 1 moves to place 2 and becomes the last, but index 2 would get place 3, above
    // the remaining 2, and stays.
    if (!moved || place < 0 || place > order.length) return;
    order.splice(place, 0, moved);
    onDragItemEnd(order);
    announce(nameAt(place));
  };

  return (
    <Field>
      <FieldLabel title={title} isRequired={isRequired}>
        <FieldTooltip
          title={title}
          description={t(type === 'video' ? 'video_text' : 'photo_text', { count })}
        />
      </FieldLabel>
      <Sortable.Grid
        data={hasRoom ? [...tiles, ADD_TILE] : tiles}
        keyExtractor={({ key }) => key}
        columns={Math.max(1, Math.floor(Math.min(width, COLUMN_WIDTH) / TILE_WIDTH))}
        rowGap={8}
        columnGap={COLUMN_GAP}
        dragActivationDelay={LONG_PRESS_MS}
        customHandle
        onDragStart={() => scroll?.lock(true)}
        onDragEnd={({ indexToKey, fromIndex, toIndex }) => {
          // Must come before the return below, or a tile dropped where it started would leave the
          // form locked.
          scroll?.lock(false);
          if (fromIndex === toIndex) return;
          // The grid's keys include the upload tile, but the caller looks up each key among its
          // own items and would find none for it.
          onDragItemEnd(indexToKey.filter((key) => key !== ADD_TILE.key));
          lightImpact();
        }}
        renderItem={({ item, index }) =>
          item.key === ADD_TILE.key ? (
            <Sortable.Handle mode="fixed-order">
              <UploadTile
                aria-label={actionLabel(t('add'), title)}
                {...describedBy(errorId, error)}
                onPress={onPressUploadButton}
              >
                <Glyph name={type} size={32} />
                <UploadText>{t('add')}</UploadText>
              </UploadTile>
            </Sortable.Handle>
          ) : (
            <Sortable.Handle>
              <ImageThumbnail
                isWide
                uri={item.thumbnail}
                name={nameAt(index)}
                blurred={item.isBlurred}
                labelText={item.labelText}
                onPress={() => onPressItem(index)}
                onRemovePress={() => remove(index)}
                onMove={(step) => move(index, step)}
              />
            </Sortable.Handle>
          )
        }
      />
      {!!error && <FieldError id={errorId}>{error}</FieldError>}
      {type === 'photo' && !isBusiness && (
        <BusinessOffer>
          <Alert
            text={
              <Trans
                i18nKey="more_photo"
                components={{
                  0: <Link weight="bold" role="link" onPress={() => openExternal(BUSINESS_URL)} />,
                }}
              />
            }
          />
        </BusinessOffer>
      )}
    </Field>
  );
}

const Field = styled.View`
  margin-bottom: 8px;
`;

const UploadTile = styled(Pressable)`
  width: 100%;
  height: 88px;
  align-items: center;
  justify-content: center;
  border-radius: 12px;
  background-color: ${({ theme }) => theme.colors.cardBackground};
`;

const Glyph = styled(Icon)`
  color: ${({ theme }) => theme.colors.blue};
`;

const UploadText = styled(Body2)`
  color: ${({ theme }) => theme.colors.blue};
`;

const BusinessOffer = styled.View`
  margin: 16px -16px 0;
`;

const Link = styled(Caption1)`
  color: ${({ theme }) => theme.colors.blue};
`;
