/*
 * Fills the picture area with the first photo, or with a placeholder icon if there is none, and
 * adds a carousel while the animation is active.
 */
import styled, { useTheme } from 'styled-components/native';
import Icon from '@/components/Icon';
import { lazyPart } from '@/components/lazyPart';
import { CardPhoto } from '../shared/CardPhoto';

const PhotoCarousel = lazyPart('PhotoCarousel');

type ImageProps = {
  /** File names. */
  images: string[];
  /**
   * Has an effect only with two or more images.
   */
  isAnimationActive: boolean;
};

export function Image({ images, isAnimationActive }: ImageProps) {
  const { colors } = useTheme();
  // Undefined for an empty list. It is also the carousel's key, so another first image mounts a
  // new carousel instead of keeping the old one's state.
  const [first] = images;

  return (
    <Box>
      {first ? <CardPhoto name={first} /> : <Icon name="photo" size={50} color={colors.labelColor2} />}
      {first && isAnimationActive && images.length > 1 && <PhotoCarousel key={first} images={images} />}
    </Box>
  );
}

const Box = styled.View`
  flex: 1;
  align-items: center;
  justify-content: center;
  background-color: ${({ theme }) => theme.colors.systemFill1};
`;
