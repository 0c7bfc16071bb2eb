import type { ReactiveVar } from '@apollo/client';
import { TrackingAdSuccessFrom } from '@/config/adForm';
import { change } from './change';
import { ownVar } from './kept';

type ReadOnlyVar<T> = (() => T) & Pick<ReactiveVar<T>, 'onNextChange' | 'attachCache' | 'forgetCache'>;

const selection = ownVar<string[]>([]);

/**
 * The adverts that a paid or bulk action applies to. Whoever opens one selects them first; a paid flow takes them when
 * it opens (`useFlowAdverts`), since others may be selected while it is open.
 */
export const adsMultiActionIds: ReadOnlyVar<string[]> = selection;

export const selectAdverts = (ids: string[]) => selection(ids);

export const addAdMultiActionId = (id: string) => change(selection, (ids) => [...ids, id]);

export const removeAdMultiActionId = (id: string) =>
  change(selection, (ids) => ids.filter((other) => other !== id));

/** The cabinet's advert list is in multi-selection mode. */
export const multiactionState = ownVar(false);

/** Where the current chain of paid services started. */
export const setTrackingAdSuccess = ownVar<TrackingAdSuccessFrom | null>(null);

/** The paid service was opened from the advert's page. */
export const isSetFromAdScreen = ownVar(false);

/** A card's promote button opened the actions menu, which then shows only promotion. */
export const setPromoteVar = ownVar(false);

type SettingsCategory = { parent_id: string; id: string; title: string; url: string };

export type SettingsItem = {
  id: string;
  visibility: boolean;
  canAuction: boolean;
  canNegociate: boolean;
  isConfiguredBooster: boolean;
  canLabel: boolean;
  canHighlight: boolean;
  canWidecard: boolean;
  /** A `BoosterStateEnum` value. */
  boosterState: string;
  currentPackage: { enabled: boolean };
  categories: { category: SettingsCategory; subcategory: SettingsCategory };
  posted: number;
  isDraft: boolean;
  moderationStatus: string;
  /** An `AdStates` value. */
  state: string;
  functions: {
    booster: boolean;
    autorepublish: boolean;
    highlight: boolean;
    label: boolean;
    widecard: boolean;
  };
  /** Cards copy the advert's other fields too. */
  [field: string]: unknown;
};

type SettingsItemState = {
  visibility: boolean;
  item: SettingsItem[];
  filters: Record<string, unknown>;
  status: boolean;
  isSetFromAdScreen: boolean;
  trackingAdSuccess: TrackingAdSuccessFrom;
  isPromote?: boolean;
};

const noCategory: SettingsCategory = { parent_id: '', id: '', title: '', url: '' };

export const settingsItemInitialState: SettingsItemState = {
  visibility: false,
  item: [
    {
      id: '',
      visibility: true,
      canAuction: false,
      canNegociate: false,
      isConfiguredBooster: false,
      canLabel: false,
      canHighlight: false,
      canWidecard: false,
      boosterState: '',
      currentPackage: { enabled: false },
      categories: { category: noCategory, subcategory: noCategory },
      posted: 0,
      isDraft: false,
      moderationStatus: '',
      state: '',
      functions: { booster: false, autorepublish: false, highlight: false, label: false, widecard: false },
    },
  ],
  filters: {},
  status: false,
  isSetFromAdScreen: false,
  trackingAdSuccess: TrackingAdSuccessFrom.NONE,
};

/** The settings of the advert that was last acted on from a card. */
export const settingsItem = ownVar(settingsItemInitialState);
