import type { ApolloCache } from '@apollo/client';
import type { MyAd } from '@/api/rest/ownAds';
import { AdProductType } from '@/config/adverts';

const { ANIMATION, FRAME, ANIMATION_FRAME } = AdProductType;
const highlights: string[] = [ANIMATION, FRAME, ANIMATION_FRAME];

/** Updates the advert in the older list of the cabinet. A highlight and a wide card exclude each other. */
export const updateMyAd = (cache: ApolloCache<object>, id: string, widecardData: MyAd['widecardData']) =>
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
