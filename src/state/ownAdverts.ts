import type { Ad_State } from '@/config/schemaTypes';

export type OwnAdvertsChange = {
  ids: readonly string[];
  state: Ad_State;
  /** They stand on top of their lists again. */
  areRenewed?: boolean;
  /** As the server has answered with them, whole after an edit. */
  adverts?: readonly { id: string }[];
};

const listeners = new Set<(change: OwnAdvertsChange) => void>();

/** For lists that ask past the client's cache: they learn here what people do to their own adverts. */
export const onOwnAdvertsChange = (listener: (change: OwnAdvertsChange) => void) => {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
};

export const announceOwnAdverts = (change: OwnAdvertsChange) => {
  for (const listener of listeners) listener(change);
};
