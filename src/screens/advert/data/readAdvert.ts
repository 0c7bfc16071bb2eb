/*
 * Flattens a loaded advert into the values that the page's blocks use. Small readers take the raw
 * feature values apart, and readAdvert puts a default in place of what is missing, so blocks
 * needn't check for null. The contacts, the place and the characteristics come from their own
 * functions, and the first two are spread into the result. Without an advert, state and moderation
 * remain undefined.
 */
import type { AdVideo } from '@/adverts/gallery/mediaItems';
import { IS_IOS } from '@/config/device';
import { OfferTypeEnum, unitsText } from '@/config/features';
import { Accounts_BusinessPlan, PriceMode, Unit } from '@/config/schemaTypes';
import { getCategoriesInfo } from '@/config/utils/getCategoriesInfo';
import { readMembers, readNumber, readOption, readPrice, readText, readTexts } from '@/graphql/featureValues';
import type { FullAdvert } from './fullAdvert';
import { readCharacteristics } from './readCharacteristics';
import { readPlace } from './readPlace';

/**
 * One shared object, so adverts without a business get the same reference on each read. Don't
 * change it in place.
 */
const NO_BUSINESS = { plan: Accounts_BusinessPlan.BusinessPlanUnspecified, id: '', hasDelivery: false };

const readVideos = (value: unknown): AdVideo[] => {
  const { videos } = readMembers(value);
  // Anything but an array gives an empty list. Each entry is read member by member, so a malformed
  // one yields missing addresses rather than an error.
  return Array.isArray(videos)
    ? videos.map(readMembers).map((video) => ({
        thumbnail_url: readText(video.thumbnail_url),
        video_url: readText(video.video_url),
      }))
    : [];
};

/** Without contact data the seller takes messages only. */
const readContacts = (value: unknown) => {
  // Contact data that lacks the without_number flag still allows calls: only a literal true turns
  // them off.
  const { phone_numbers: phones, without_number: withoutNumber } = readMembers(value);
  return {
    // keep only digits, since the numbers become `tel:` links; the same number may be listed in two formats
    phoneNumbers: [...new Set(readTexts(phones).map((phone) => phone.replace(/\D/g, '')))].filter(Boolean),
    contactsOnlyChat: value ? withoutNumber === true : true,
  };
};

/** The advert in plain values for the blocks of its page. Every field has a default until the advert is loaded. */
export function readAdvert(ad?: FullAdvert | null) {
  // The option's title is for display. Whether it is a sale is decided by optionId, which doesn't
  // depend on the language of the title.
  const offerType = readOption(ad?.offerType?.value);
  const price = readPrice(ad?.price?.value);
  // The category is needed before the characteristics are read, since it decides whether the offer
  // type is listed among them.
  const { categoryId, subcategoryId } = getCategoriesInfo(ad?.subCategory);
  const admixer = ad?.subCategory?.admixer;

  // The operators differ on purpose of the result. A missing unit becomes lei, but a unit without
  // a text gives an empty currency. downPayment uses ||, so a 0 in the price falls through to the
  // separate field: 0 and 300 give 300.
  return {
    title: ad?.title ?? '',
    state: ad?.state,
    moderation: ad?.moderation,
    isExpired: !!ad?.isExpired,
    categoryId,
    subcategoryId,
    offerType: offerType.title ?? '',
    sellOfferType: offerType.optionId === OfferTypeEnum.SELL,
    adDescription: readOption(ad?.body?.value).title ?? '',
    images: readTexts(ad?.images?.value),
    videos: readVideos(ad?.videos?.value),
    price: price.value ?? 0,
    currency: unitsText[price.unit ?? Unit.UnitMdl] ?? '',
    priceModeFrom: price.mode === PriceMode.PmFrom,
    priceMeasurement: price.measurement,
    canAuction: price.canBargain ?? false,
    downPayment: price.downPayment || readNumber(ad?.downPayment?.value) || 0,
    pricePerMeter: readNumber(ad?.pricePerMeter?.value) ?? 0,
    admixerId: (IS_IOS ? admixer?.ios : admixer?.android)?.adZoneId ?? '',
    controlsFeaturesData: readCharacteristics(ad?.groups, categoryId),
    ...readContacts(ad?.contacts?.value),
    contactUserId: ad?.owner?.id ?? '',
    avatar: ad?.owner?.avatar ?? '',
    login: ad?.owner?.login ?? '',
    createdDate: ad?.owner?.createdDate ?? '',
    business: ad?.owner?.business ?? NO_BUSINESS,
    ...readPlace(ad),
  };
}
