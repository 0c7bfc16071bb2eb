import { Ad_State } from '@/config/schemaTypes';

export type OwnAdvertsChange = {
  ids: readonly string[];
  state: Ad_State;
  /** Whether the adverts were renewed, which puts them at the top of their lists. */
  areRenewed?: boolean;
  /** The adverts in the server's answer. After an edit they are complete. */
  adverts?: readonly { id: string }[];
};

const listeners = new Set<(change: OwnAdvertsChange) => void>();

/** Tells lists that don't use the client's cache about changes of the user's own adverts. */
export const onOwnAdvertsChange = (listener: (change: OwnAdvertsChange) => void) => {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
};

export const announceOwnAdverts = (change: OwnAdvertsChange) => {
  for (const listener of listeners) listener(change);
};

/** For any seller's advert that its page can't show: lists that were loaded earlier remove its row. */
export const announceUnavailableAdvert = (id: string) =>
  announceOwnAdverts({ ids: [id], state: Ad_State.AdStateRemoved });
