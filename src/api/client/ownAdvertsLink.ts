import { ApolloLink } from '@apollo/client';
import { Ad_State } from '@/config/schemaTypes';
import { announceOwnAdverts } from '@/state/ownAdverts';

const newStates: Record<string, Ad_State> = {
  DeleteAds: Ad_State.AdStateRemoved,
  HideAds: Ad_State.AdStateHidden,
  ShowAds: Ad_State.AdStatePublic,
};

/** Tells of own adverts that were hidden, shown again or deleted, whichever screen did it. */
export const ownAdvertsLink = new ApolloLink((operation, forward) =>
  forward(operation).map((answer) => {
    const state = newStates[operation.operationName];
    if (state && answer.data && !answer.errors?.length) {
      announceOwnAdverts({ ids: operation.variables.input?.ids ?? [], state });
    }
    return answer;
  }),
);
