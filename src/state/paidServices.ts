import type { ReactiveVar } from '@apollo/client';
import type { TrackingAdSuccessFrom } from '@/config/adForm';
import { change } from './change';
import { sessionVar } from './scopedVars';

type ReadOnlyVar<T> = (() => T) & Pick<ReactiveVar<T>, 'onNextChange' | 'attachCache' | 'forgetCache'>;

const selection = sessionVar<string[]>([]);

/**
 * The adverts that a paid or bulk action applies to. Select them before opening its screen. A paid flow copies them when it
 * opens (`useFlowAdverts`), since others may be selected while it is open.
 */
export const adsMultiActionIds: ReadOnlyVar<string[]> = selection;

export const selectAdverts = (ids: string[]) => selection(ids);

export const addAdMultiActionId = (id: string) => change(selection, (ids) => [...ids, id]);

export const removeAdMultiActionId = (id: string) =>
  change(selection, (ids) => ids.filter((other) => other !== id));

/** Whether the list of own adverts is in multi-selection mode. */
export const multiactionState = sessionVar(false);

/** The flow in which the current series of paid services started. */
export const setTrackingAdSuccess = sessionVar<TrackingAdSuccessFrom | null>(null);

/** Whether the paid service was opened from the advert's page. */
export const isSetFromAdScreen = sessionVar(false);

/** Whether a card's promote button opened the actions menu, which then only offers promotion. */
export const setPromoteVar = sessionVar(false);
