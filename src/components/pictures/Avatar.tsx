import type { ComponentProps } from 'react';
import { avatarAddress } from '@/config/pictures';
import { RemoteImage } from './RemoteImage';

type Props = Omit<ComponentProps<typeof RemoteImage>, 'source'> & {
  /** A file name, or a whole address; without either it shows the picture for people without one. */
  picture?: string | null;
  size: number;
};

/** Somebody's picture, round. */
export const Avatar = ({ picture, size, style, ...image }: Props) => (
  <RemoteImage
    {...image}
    source={avatarAddress(picture)}
    style={[{ width: size, height: size, borderRadius: size / 2 }, style]}
  />
);
