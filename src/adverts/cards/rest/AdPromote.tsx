/*
 * Puts the promote button on a card and, when pressed, loads the advert before leaving for the
 * republication screen.
 */
import { useLazyQuery } from '@apollo/client';
import { GET_AD } from '@/api/rest/ads';
import { ScreenNamesEnum } from '@/config/screenNames';
import { openRoute } from '@/routes/openRoute';
import { selectAdverts } from '@/state/paidServices';
import { PromoteButton } from '../shared/PromoteButton';
import type { ListItem } from './listItem';

type AdPromoteProps = { item: ListItem; verticalAd?: boolean };

/** Opens the paid republication of this one advert. */
export function AdPromote({ item, verticalAd = false }: AdPromoteProps) {
  // The query runs on a press, not on render, and its loading flag is passed to the button.
  const [loadAd, { loading }] = useLazyQuery(GET_AD, { fetchPolicy: 'cache-and-network' });
  const id = item.id ?? '';

  const handleNavigateToRepublication = async () => {
    const { data, error } = await loadAd({ variables: { id } });
    const ad = data?.adResponse?.ad;
    // A failed load or a missing advert ends here, leaving the earlier selection and the current
    // screen as they were.
    if (error || !ad) return;

    // that screen charges for every selected advert
    selectAdverts([id]);
    openRoute(ScreenNamesEnum.REPUBLICATION);
  };

  return (
    <PromoteButton
      title={item.title}
      verticalAd={verticalAd}
      loading={loading}
      onPress={handleNavigateToRepublication}
    />
  );
}
