import { featureById, optionById } from '../../catalogue/features.ts';
import type { FeatureDefinition, Option } from '../../catalogue/types.ts';
import { fold } from '../../store/search.ts';
import type { Advert, Text } from '../../store/types.ts';
import type { Context } from './context.ts';

/** A feature for the catalogue, the filters and the form. Options contain the feature that depends on them. */
export function featureView(definition: FeatureDefinition, options = definition.options): object {
  const child = definition.childId ? featureById(definition.childId) : undefined;
  return {
    ...definition,
    fid: definition.id,
    autoModerate: [12, 13].includes(definition.id),
    manualModerate: false,
    bargain: definition.id === 2,
    downPayment: false,
    options: options.map((option) => optionView(option, child)),
  };
}

// cached, since there are thousands of car models
const byParent = new WeakMap<FeatureDefinition, Map<number | undefined, Option[]>>();

const optionsBelow = (definition: FeatureDefinition, id: number) => {
  const known = byParent.get(definition) ?? new Map<number | undefined, Option[]>();
  if (!byParent.has(definition)) {
    byParent.set(definition, known);
    for (const option of definition.options) {
      const siblings = known.get(option.parentId);
      if (siblings) siblings.push(option);
      else known.set(option.parentId, [option]);
    }
  }
  return known.get(id) ?? [];
};

function optionView(option: Option, child: FeatureDefinition | undefined): object {
  const below = child ? optionsBelow(child, option.id) : [];
  return {
    ...option,
    hasChildren: below.length > 0,
    // a function, so that only queries for it calculate it
    feature: () => (child && below.length > 0 ? featureView(child, below) : null),
  };
}

/** The options that belong to a parent option, or all without one. The app sends -1 when no parent is chosen. */
export function optionsUnder(definition: FeatureDefinition, parentId?: number | null, query?: string | null) {
  const wanted = fold(query ?? '');
  return definition.options
    .filter((option) => !parentId || !definition.parentId || option.parentId === parentId)
    .filter(({ title }) => fold(`${title.ro} ${title.ru}`).includes(wanted));
}

/** The value of an advert's feature in the request's language; null if it has none. */
export function featureValue(advert: Advert, id: number, context: Pick<Context, 'lang' | 'media'>) {
  const stored = advert.features[id];
  const definition = featureById(id);
  if (!definition || stored === undefined || stored === null) return null;
  return { id, type: definition.type, value: shownValue(definition.type, stored, context) };
}

type Videos = { videos?: { thumbnail_url: string; video_url: string }[] };

const changeThumbnails = (stored: unknown, change: (address: string) => string) => ({
  videos: (stored as Videos).videos?.map((video) => ({
    ...video,
    thumbnail_url: change(video.thumbnail_url),
  })),
});

/** Previews on the media host are stored without the host's address, which depends on where the sandbox runs. */
export const withAddresses = (stored: unknown, media: string) =>
  changeThumbnails(stored, (address) => address.replace(/^\//, `${media}/`));

export const withoutAddresses = (stored: unknown, media: string) =>
  changeThumbnails(stored, (address) => address.replace(`${media}/`, '/'));

function shownValue(type: string, stored: unknown, { lang, media }: Pick<Context, 'lang' | 'media'>) {
  switch (type) {
    case 'FEATURE_TITLE':
    case 'FEATURE_BODY':
      return { translated: (stored as Text)[lang] };
    case 'FEATURE_OPTIONS':
    case 'FEATURE_OFFER_TYPE':
      return { id: stored, value: stored, translated: optionById(stored as number)?.title[lang] ?? '' };
    case 'FEATURE_VIDEOS':
      return withAddresses(stored, media);
    default:
      return stored;
  }
}
