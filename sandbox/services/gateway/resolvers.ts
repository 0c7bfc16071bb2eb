/*
 * Gathers the resolver maps of all the gateway's areas into one list.
 */
import { accountResolvers } from './accounts.ts';
import { adFormResolvers } from './adForm.ts';
import { advertResolvers } from './advert.ts';
import { advertPageResolvers } from './advertPage.ts';
import { bannerResolvers } from './banners.ts';
import { boosterResolvers } from './boosters.ts';
import { cabinetResolvers } from './cabinet.ts';
import { catalogueResolvers } from './catalogue.ts';
import { categoryDetails } from './categoryDetails.ts';
import type { Resolvers } from './context.ts';
import { favouriteResolvers } from './favourites.ts';
import { historyResolvers } from './history.ts';
import { mapResolvers } from './map.ts';
import { packageResolvers } from './packages.ts';
import { productResolvers } from './products.ts';
import { promotionResolvers } from './promotion.ts';
import { publicationResolvers } from './publication.ts';
import { reviewResolvers } from './reviews.ts';
import { saveAdvertResolvers } from './saveAdvert.ts';
import { searchResolvers } from './search.ts';
import { subscriptionResolvers } from './subscriptions.ts';
import { texts } from './texts.ts';

/**
 * The maps stay separate because several have the same top-level key: publication, reviews and
 * saveAdvert each bring a `Mutation`. Spreading them into one object would keep only the last
 * `Mutation` and lose the others, so they have to be joined field by field. A new area needs both
 * an import and an entry here.
 */
export const resolvers: Resolvers[] = [
  texts,
  catalogueResolvers,
  categoryDetails,
  searchResolvers,
  mapResolvers,
  bannerResolvers,
  promotionResolvers,
  advertResolvers,
  advertPageResolvers,
  accountResolvers,
  adFormResolvers,
  saveAdvertResolvers,
  cabinetResolvers,
  productResolvers,
  packageResolvers,
  publicationResolvers,
  boosterResolvers,
  historyResolvers,
  favouriteResolvers,
  subscriptionResolvers,
  reviewResolvers,
];
