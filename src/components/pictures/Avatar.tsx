import { Image, type ImageProps } from 'expo-image';
import { avatarAddress } from '@/config/pictures';

type Props = Omit<ImageProps, 'source'> & {
  /** A file name, or a whole address; without either it shows the picture for people without one. */
  picture?: string | null;
  size: number;
};

/** Somebody's picture, round. */
export const Avatar = ({ picture, size, style, ...image }: Props) => (
  <Image
    {...image}
    source={avatarAddress(picture)}
    style={[{ width: size, height: size, borderRadius: size / 2 }, style]}
  />
);
