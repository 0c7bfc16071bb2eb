/*
 * Shows the pictures as a horizontal row of thumbnails from which the user can remove them. The
 * list stays with the parent: a removal hands setFiles a filtered copy, and the next render draws
 * it. Each thumbnail tracks its own loading until RemoteImage calls onLoadEnd.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import styled, { useTheme } from 'styled-components/native';
import Icon from '@/components/Icon';
import { Pressable } from '@/components/Pressable';
import { RemoteImage } from '@/components/pictures/RemoteImage';
import { LoadingIndicator } from '@/components/states/LoadingIndicator';
import { THUMBOR_SMALL_PATH } from '@/config/pictures';

type Props = {
  /** Addresses on the media host. */
  files: string[];
  setFiles: (files: string[]) => void;
};

const Row = styled.ScrollView.attrs({
  horizontal: true,
  keyboardShouldPersistTaps: 'handled',
  showsHorizontalScrollIndicator: false,
  contentContainerStyle: { gap: 8 },
})`
  flex-grow: 0;
  height: 90px;
  margin-top: 18px;
`;

const Thumbnail = styled.View`
  width: 94px;
  height: 88px;
  justify-content: center;
  border-radius: ${({ theme }) => theme.borderRadius}px;
  overflow: hidden;
`;

/**
 * Taken out of the layout, so that it covers the thumbnail while the loading indicator stays
 * centred.
 */
const Picture = styled(RemoteImage)`
  position: absolute;
  inset: 0;
`;

/**
 * The visible circle is 16 wide, and hitSlop adds 14 on each side for touches, up to 16 + 2 × 14 =
 * 44.
 */
const RemoveButton = styled(Pressable)`
  position: absolute;
  top: 5px;
  right: 5px;
  width: 16px;
  height: 16px;
  align-items: center;
  justify-content: center;
  border-radius: 8px;
  background-color: ${({ theme }) => theme.colors.red};
`;

/** The pictures of a complaint, each with a button to remove it. */
export function ImagePreview({ files, setFiles }: Props) {
  const { t } = useTranslation();
  // Returns after the hook, since hooks must run in every render. Without pictures the row's
  // height and margin take no space.
  if (!files.length) return null;

  return (
    <Row>
      {files.map((address, position) => (
        <Preview
          key={`${position}${address}`}
          address={address}
          name={`${t('photo')} ${position + 1}`}
          onRemove={() => setFiles(files.filter((other) => other !== address))}
        />
      ))}
    </Row>
  );
}

function Preview({ address, name, onRemove }: { address: string; name: string; onRemove: () => void }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // The key of a thumbnail joins position and address, so removing the first picture gives those
  // after it new keys: they mount again and start as loading.
  const [isLoading, setIsLoading] = useState(true);

  // The scheme is cut off because the address continues the path in THUMBOR_SMALL_PATH. An address
  // without one is used whole.
  return (
    <Thumbnail>
      {isLoading && <LoadingIndicator size="small" />}
      <Picture
        source={`${THUMBOR_SMALL_PATH}${address.replace(/^https?:\/\//, '')}`}
        contentFit="cover"
        onLoadEnd={() => setIsLoading(false)}
      />
      <RemoveButton aria-label={`${t('remove')}: ${name}`} hitSlop={14} onPress={onRemove}>
        <Icon name="close" size={14} color={colors.white} />
      </RemoveButton>
    </Thumbnail>
  );
}
