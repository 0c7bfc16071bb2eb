/*
 * Turns an advert and the settings of its list into what a card needs to draw itself and to react
 * to a press. Ownership, favourite mark and layout are worked out on each render from the item,
 * the signed-in user and the phone's favourites. A press first tells the caller, then opens a
 * company or an advert page, and lastly registers the click with the server.
 */
import { useApolloClient } from '@apollo/client';
import { useLocalFavoriteStatus } from '@/adverts/favorites/useFavoriteStatus';
import type { AnalyticsItemListNameEnum, AnalyticsLocationsEnum } from '@/analytics/events';
import { BOOSTER_REGISTER_CLICK, RECOMMENDATIONS_REGISTER_CLICK } from '@/api/rest/boosters';
import type { IconName } from '@/components/iconName';
import { AdStates, BoosterProductId } from '@/config/adverts';
import { WIDE_CARD_FEATURE } from '@/config/catalogue';
import { ScreenNamesEnum } from '@/config/screenNames';
import { useAuth } from '@/platform/account/auth';
import { openRoute, pushRoute } from '@/routes/openRoute';
import {
  filesOf,
  hasFrameHighlight,
  isAvailable,
  isCompany,
  isWork,
  type ListItem,
  productOf,
} from './listItem';

export type AdListItemProps = {
  item?: ListItem | null;
  /** "horizontal", or else vertical. */
  type?: string;
  /** Only shows the card. */
  preview?: boolean;
  /** "favorite" draws a heart. */
  icon?: IconName | 'favorite';
  onIconPress?: () => void;
  onPress?: () => void;
  onLongPress?: () => void;
  /** "push" opens one more advert page on top of an open one. */
  navActionType?: string;
  /** The list shows the user's own adverts. */
  isMyAd?: boolean;
  /** The placement of the list's promoted adverts. */
  placement?: string;
  analyticsLocation?: AnalyticsLocationsEnum | AnalyticsItemListNameEnum;
  index?: number;
};

export function useAdListItem({ item, ...props }: AdListItemProps & { item: ListItem }) {
  const { icon, preview, placement, isMyAd, analyticsLocation, index } = props;
  const client = useApolloClient();
  const { currentUser } = useAuth();
  // an item's own `isFavorite` takes precedence over the phone's list of favourites
  const isListed = useLocalFavoriteStatus(item.isFavorite == null ? (item.id ?? '') : '');

  const isFavorite = item.isFavorite ?? isListed;
  const isPublic = item.state === AdStates.PUBLIC;
  // The user's id is checked first, since two absent ids would otherwise be equal and make a guest
  // the owner.
  const isOwn = !!currentUser?.id && currentUser.id === item.userId;
  // A promoted company opens its own page instead of an advert's, and never gets the job layout.
  const isCompanyBooster = isCompany(item) && item.isBooster === true;
  // Work adverts in a search placement don't use the job layout; they are laid out as wide or
  // horizontal.
  const isJob = isWork(item) && !placement?.includes('search') && !isCompanyBooster;
  const heart = isFavorite ? 'favorite_announcement-1' : 'favorite_announcement__2p';

  // a cached answer is enough, since a token counts once; failures don't matter to the user
  const registerClicks = () => {
    const { token, clickToken, isBooster } = item;
    if (token) {
      const variables = { boosterToken: token };
      client.query({ query: BOOSTER_REGISTER_CLICK, variables }).catch(() => {});
    }
    // A boosted item is counted through its booster token alone. Without the booster flag, an item
    // that has both tokens registers both.
    if (clickToken && !isBooster) {
      const variables = { clickToken };
      client.query({ query: RECOMMENDATIONS_REGISTER_CLICK, variables }).catch(() => {});
    }
  };

  const handlePress = () => {
    // Runs even for a preview, so a caller can still react to a press that opens nothing here.
    props.onPress?.();
    // Stops before the click is registered too, so previews and drafts with `images` aren't
    // counted.
    if (preview || (item.isDraft && item.images)) return;

    const { id } = item;
    if (isCompanyBooster) {
      openRoute(ScreenNamesEnum.COMPANY_PAGE, { companyId: id ?? '' });
    } else if (!item.isUnavailable) {
      // The picture names already in the list travel along with the id, taken from either form of
      // `images`.
      const params = {
        id: id ?? undefined,
        analyticsLocation,
        images: filesOf(item.images) ?? undefined,
        index,
      };
      if (props.navActionType === 'push') pushRoute(ScreenNamesEnum.SUBCATEGORY_AD, params);
      else openRoute(ScreenNamesEnum.SUBCATEGORY_AD, params);
    }
    // Reached for an unavailable advert as well: no page opens, but the press is still registered.
    registerClicks();
  };

  // The job layout is tested first, so a work advert bought as a wide card still looks like a job.
  return {
    layout: isJob ? 'job' : item.widecard === WIDE_CARD_FEATURE ? 'wide' : 'horizontal',
    isAvailable: isAvailable(item),
    isHighlighted: !!productOf(item, BoosterProductId.FRAME) || hasFrameHighlight(item),
    isFavorite,
    icon: icon === 'favorite' ? heart : icon,
    isPromoteButtonVisible: (!!isMyAd || isOwn) && isPublic,
    handlePress,
  } as const;
}
