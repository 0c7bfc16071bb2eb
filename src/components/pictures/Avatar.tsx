import type { ComponentProps } from 'react';
import { avatarAddress } from '@/config/pictures';
import { RemoteImage } from './RemoteImage';

type Props = Omit<ComponentProps<typeof RemoteImage>, 'source'> & {
  /** A file name or a whole address. Without it the default picture is shown. */
  picture?: string | null;
  size: number;
};

/** A user's round picture. */
export const Avatar = ({ picture, size, style, ...image }: Props) => (
  <RemoteImage
    {...image}
    source={avatarAddress(picture)}
    style={[{ width: size, height: size, borderRadius: size / 2 }, style]}
  />
);
