/*
 * Lays out the buttons above an advert: share for everyone, settings for the owner, and the
 * favourite button for other users when there are neither pictures nor videos. `noMedia` switches
 * the header's background, the buttons' backgrounds and the place of the settings button together.
 */
import { ShareButton } from '@/components/buttons/ShareButton';
import Header from '@/components/screen/Header';
import type { FullAdvert } from '../data/fullAdvert';
import { AdFavorite } from '../favorite/AdFavorite';
import type { PageRules } from '../pageRules';

type Props = { ad: FullAdvert; rules: PageRules; onPressSettings: () => void; onPressShare: () => void };

/** Transparent above the gallery. Without pictures it has a background, and holds the favourite button. */
export const PageHeader = ({ ad, rules: { isOwnAd, noMedia }, onPressSettings, onPressShare }: Props) => (
  <Header transparent={!noMedia}>
    {isOwnAd && (
      <ShareButton icon="settings" withBg={!noMedia} right={noMedia ? 48 : 58} onPress={onPressSettings} />
    )}
    {!isOwnAd && noMedia && <AdFavorite item={ad} inHeader />}
    <ShareButton icon="share" withBg={!noMedia} onPress={onPressShare} />
  </Header>
);
