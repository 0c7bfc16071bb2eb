/*
 * Supplies the form in which a user places or edits an advert, together with the packages on sale,
 * the free allowance and the check for forbidden words. Queries first settle the subcategory, from
 * the user's own advert when an id is given and otherwise from the requested category, and derive
 * products, groups and limits from it. Premoderation is separate: it takes the texts and image
 * names from its input and looks up the uploads in the state.
 */
import { subcategoryBy } from '../../catalogue/catalogue.ts';
import type { Category } from '../../catalogue/types.ts';
import { onSale } from '../../store/sale.ts';
import { fold, isPublic } from '../../store/search.ts';
import type { Account, Advert, State, Text } from '../../store/types.ts';
import { productsOf } from './categoryDetails.ts';
import { type Context, type Input, type Resolvers, refuse, signedIn } from './context.ts';
import { formView } from './form.ts';
import { ownAdvert } from './ownAdvert.ts';
import { packageView } from './packages.ts';

type Place = { adId?: string | null; categoryId?: number | null };

/**
 * An advert id takes precedence over the category id, so an existing advert is handled in its own
 * subcategory even if the request names another one.
 */
const categoryOf = (context: Context, id: number | null | undefined, advertId: string | null | undefined) => {
  const category = subcategoryBy(advertId ? ownAdvert(context, advertId).subcategoryId : id);
  if (!category) throw refuse(`No subcategory ${id}`);
  return category;
};

/** How many free adverts the user has in a subcategory, and whether the next one is free. */
export function freeAllowance(state: State, { id }: Account, category: Category, except?: string | null) {
  // The exception keeps an advert that is being edited from counting against its own allowance.
  const published = Object.values(state.adverts).filter(
    (advert: Advert) =>
      advert.ownerId === id &&
      advert.subcategoryId === category.id &&
      advert.id !== except &&
      isPublic(advert),
  );
  // With a limit of 2, one public advert leaves the next free (1 < 2). With two, it is not free,
  // and publishDate is the earlier of their expiry times, when a place opens.
  const freeAd = published.length < category.freeAdverts;
  return {
    freeAdsLimit: category.freeAdverts,
    freeAdsCount: published.length,
    freeAd,
    publishDate: freeAd ? null : Math.min(...published.map(({ expire }) => expire)),
  };
}

/** Words that the automatic moderation refuses. */
const forbidden = ['escrocherie', 'мошенник', 'casino', 'казино'];

const refusals = {
  text: { ro: 'Textul conține cuvinte interzise', ru: 'Текст содержит запрещённые слова' },
  photo: { ro: 'Fotografia nu respectă regulile', ru: 'Фотография нарушает правила' },
};

type Premoderated = { title?: string; body?: string; tags?: string; images?: string[] };

/** Refuses photos by the name that the file had on the phone, so that journeys can provoke it. */
function premoderate({ title, body, tags, images }: Premoderated, { state, lang }: Context) {
  // Each entry pairs a feature id with its text and refusal message. Names of unknown uploads
  // become empty in the joined string. Both the text and the forbidden word are folded before
  // comparison, and a field yields one response however many words it contains.
  const texts: [number, string | undefined, Text][] = [
    [12, title, refusals.text],
    [13, body, refusals.text],
    [1404, tags, refusals.text],
    [14, images?.map((name) => state.uploads[name]?.sentAs).join(), refusals.photo],
  ];
  return texts
    .filter(([, text]) => forbidden.some((word) => fold(text ?? '').includes(fold(word))))
    .map(([featureId, , message]) => ({ featureId, errorMessage: message[lang] }));
}

export const adFormResolvers: Resolvers = {
  Query: {
    getAdForm(_, { input }: { input?: { id?: string; category?: number; offerType?: number } }, context) {
      const category = categoryOf(context, input?.category, input?.id);
      // Undefined for a new advert, in which case formView gets just the category.
      const advert = input?.id ? ownAdvert(context, input.id) : undefined;
      return {
        categoryId: category.id,
        products: productsOf(category, context.state),
        groups: formView(category, advert, context, input?.offerType),
      };
    },
    getPackages: (_, __, context) => ({
      packages: onSale(context.state).packages.map((offer) => packageView(offer, context)),
    }),
    freeAdRestriction: (_, { input }: { input?: Place }, context) =>
      freeAllowance(
        context.state,
        signedIn(context),
        categoryOf(context, input?.categoryId, input?.adId),
        input?.adId,
      ),
    myAccount: (_, __, context) => signedIn(context),
  },
  Mutation: {
    adPremoderate: (_, { input }: Input<Premoderated>, context) => ({
      responses: premoderate(input, context),
    }),
  },
};
