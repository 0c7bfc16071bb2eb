import { useTranslation } from 'react-i18next';
import styled, { useTheme } from 'styled-components/native';
import Icon from '@/components/Icon';
import { Caption1 } from '@/components/text/Typography';
import { AdStates, FEATURES } from '@/config/adverts';
import { COMPANY_LOGO_URI_PATH, IMAGE_URI_PATH } from '@/config/pictures';
import { textOf } from '@/i18n/textOf';
import { blockReasonText } from '../shared/blockReasons';
import { CardPhoto } from '../shared/CardPhoto';
import { PhotoCarousel } from '../shared/PhotoCarousel';
import { featureOf, imagesOf, isAnimated, isCompany, isWork, type ListItem } from './listItem';

const NO_IMAGE = 'noimage.gif';

const folderOf = (item: ListItem) => (isCompany(item) ? COMPANY_LOGO_URI_PATH : IMAGE_URI_PATH);

/** The picture of a card, or its placeholder. Fills its parent. */
export function AdImage({ item, vertical = false }: { item: ListItem; vertical?: boolean }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { image, isDraft, state, moderation } = item;

  if (isWork(item) && !image)
    return (
      <WorkBox>
        <Icon name="work" size={48} color={colors.labelColor3} testID="work-no-image-icon" />
      </WorkBox>
    );

  if (isDraft && !image && moderation?.status !== 'accepted')
    return (
      <Box $isRounded={vertical}>
        <Icon name="photo" size={30} color={colors.blue} />
        <AddPhoto weight="bold">{t('ad_add_photo')}</AddPhoto>
      </Box>
    );

  if (state === AdStates.BLOCKED)
    return (
      <BlockedBox $isRounded={vertical}>
        <Dimmed>
          <CardPhoto name={image || NO_IMAGE} folder={folderOf(item)} />
        </Dimmed>
        <Reason>{textOf(t, blockReasonText(moderation?.reasons?.[0]))}</Reason>
      </BlockedBox>
    );

  return (
    <Box $isRounded={vertical}>
      <Photo item={item} />
    </Box>
  );
}

function Photo({ item }: { item: ListItem }) {
  const { colors } = useTheme();
  const { image } = item;
  const images = imagesOf(item);

  if (image && image !== NO_IMAGE)
    return (
      <>
        <CardPhoto name={image} folder={folderOf(item)} />
        {images.length > 1 && isAnimated(item) && <PhotoCarousel key={image} images={images} />}
      </>
    );

  const [first] = images;
  if (first) return <CardPhoto name={first} folder={folderOf(item)} />;

  const thumbnail = featureOf(item, FEATURES.ADD_VIDEO_ARRAY)?.[0]?.thumbnail_url;
  if (thumbnail) return <CardPhoto name={thumbnail} folder="" />;
  return <Icon name="photo" size={50} color={colors.labelColor2} />;
}

const Box = styled.View<{ $isRounded: boolean }>`
  align-items: center;
  justify-content: center;
  width: 100%;
  height: 100%;
  overflow: hidden;
  border-radius: ${({ $isRounded }) => ($isRounded ? 12 : 0)}px;
  background-color: ${({ theme }) => theme.colors.systemFill1};
`;

const WorkBox = styled(Box).attrs({ $isRounded: true })`
  background-color: ${({ theme }) => theme.colors.systemFill3};
`;

const BlockedBox = styled(Box)`
  background-color: ${({ theme }) => theme.colors.black};
`;

const AddPhoto = styled(Caption1)`
  margin-top: 4px;
  text-align: center;
  color: ${({ theme }) => theme.colors.blue};
`;

const Dimmed = styled.View`
  position: absolute;
  width: 100%;
  height: 100%;
  opacity: 0.3;
`;

const Reason = styled(Caption1)`
  padding: 0 8px;
  text-align: center;
  color: ${({ theme }) => theme.colors.white};
`;
