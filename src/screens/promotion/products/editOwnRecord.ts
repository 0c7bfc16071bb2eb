import type { ApolloCache } from '@apollo/client';
import type { MyAd } from '@/api/rest/ownAds';
import { AdProductType } from '@/config/adverts';

const { ANIMATION, FRAME, ANIMATION_FRAME } = AdProductType;
const highlights: string[] = [ANIMATION, FRAME, ANIMATION_FRAME];

/** An advert is either highlighted or a wide card: its own record in the cabinet's older list learns of both. */
export const editOwnRecord = (cache: ApolloCache<object>, id: string, widecardData: MyAd['widecardData']) =>
  cache.modify<MyAd>({
    id: cache.identify({ __typename: 'MyAd', id }),
    fields: {
      widecardData: () => widecardData,
      additionalProducts: (products) =>
        (products as MyAd['additionalProducts'])?.map((product) =>
          highlights.includes(product.name)
            ? { ...product, isAvailable: !widecardData?.remainingMinutes }
            : product,
        ) ?? null,
    },
  });
