/*
 * Shows the logo of a super app, chosen by name. One name is a bundled picture; the others are
 * white paths on a coloured rounded square, looked up in a table.
 */
import { Image } from 'react-native';
import Svg, { Path, Rect } from 'react-native-svg';
import type { SuperAppPage } from '@/config/superApps';

/**
 * With evenOdd, overlapping outlines cut holes whatever their direction. Without it, a hole needs
 * an inner outline that runs the other way, as the two circles of Quenta do.
 */
type Mark = { background: string; paths: string[]; evenOdd?: boolean };

/**
 * Paths use a 24 by 24 grid. The type demands an entry for each logo name except the picture's.
 */
const marks: Record<Exclude<SuperAppPage['logo'], 'HalvicSvg'>, Mark> = {
  Quenta: {
    background: '#7357F6',
    paths: [
      'M11.5 5.5a6 6 0 1 0 0 12a6 6 0 1 0 0-12zM11.5 8a3.5 3.5 0 1 1 0 7a3.5 3.5 0 1 1 0-7z',
      'M12.2 13.9l1.8-1.8l5 5l-1.8 1.8z',
    ],
  },
  Tolmar: {
    background: '#F2487F',
    evenOdd: true,
    paths: [
      'M4.5 7.5h15v2.9a1.6 1.6 0 0 0 0 3.2v2.9h-15v-2.9a1.6 1.6 0 0 0 0-3.2zM14 8.8h1.2v1.5H14zM14 11.25h1.2v1.5H14zM14 13.7h1.2v1.5H14z',
    ],
  },
  Dravik: {
    background: '#1FA463',
    evenOdd: true,
    paths: [
      'M12 5a7 7 0 1 0 0 14a7 7 0 1 0 0-14zM12 8.9l3 2.2l-1.15 3.5h-3.7L9 11.1zM11.5 5.2h1v2.4h-1zM5.2 11.6l2.2-.7l.3.95l-2.2.7zM18.8 11.6l-2.2-.7l-.3.95l2.2.7zM8.1 17.6l1.4-1.9l.8.6l-1.4 1.9zM15.9 17.6l-1.4-1.9l-.8.6l1.4 1.9z',
    ],
  },
  Nuvel: {
    background: '#E4463B',
    paths: ['M6.5 15V5.5h2.6l5.7 5.9V5.5h2.7V15h-2.6L9.2 9.1V15z', 'M6.5 17h11v1.7h-11z'],
  },
  Pellora: {
    background: '#2D74DA',
    evenOdd: true,
    paths: ['M8.5 5.5h7v3h-7zM10 7h4v1.5h-4z', 'M4.5 8.5h15V12h-15z', 'M4.5 13h15v5h-15zM11 13h2v1.6h-2z'],
  },
};

export function SuperAppLogo({ logo }: Pick<SuperAppPage, 'logo'>) {
  // Returning here also narrows the type, so the lookup below can't miss. This picture is 74 by
  // 26, not square.
  if (logo === 'HalvicSvg')
    return <Image source={require('./halvic.png')} style={{ width: 74, height: 26 }} />;

  const { background, paths, evenOdd } = marks[logo];
  return (
    <Svg width={24} height={24} viewBox="0 0 24 24" fill="none">
      <Rect width={24} height={24} rx={6} fill={background} />
      {paths.map((path) => (
        <Path key={path} d={path} fill="#FFFFFF" fillRule={evenOdd ? 'evenodd' : 'nonzero'} />
      ))}
    </Svg>
  );
}
