/*
 * Watches answers on their way to the client and announces adverts whose state an operation has
 * changed, with one announcement per state. The adverts come from the request's ids if the
 * operation's name settles the state, otherwise from the answer. The answer itself is passed on
 * unchanged.
 */
import { ApolloLink, type Operation } from '@apollo/client';
import { Ad_State } from '@/config/schemaTypes';
import { announceOwnAdverts } from '@/state/ownAdverts';
import { outdatedBy } from './changes';

type Advert = { id: string; state: Ad_State };

const newStates: Record<string, Ad_State> = {
  DeleteAds: Ad_State.AdStateRemoved,
  HideAds: Ad_State.AdStateHidden,
  ShowAds: Ad_State.AdStatePublic,
};

/** The other operations answer with the changed adverts, nested among payments. */
const advertsIn = (answer: unknown): Advert[] => {
  // Null and plain values end the search. Arrays are objects too, so `Object.values` walks through
  // their items.
  if (!answer || typeof answer !== 'object') return [];
  return '__typename' in answer && answer.__typename === 'Advert' && 'state' in answer
    ? [answer as unknown as Advert]
    : Object.values(answer).flatMap((member) => advertsIn(member));
};

const changedBy = ({ operationName, variables }: Operation, answer: unknown): Advert[] => {
  const state = newStates[operationName];
  if (state) return (variables.input?.ids ?? []).map((id: string) => ({ id, state }));
  // Adverts also occur in answers to other operations, such as saving a favorite; those must not
  // be announced.
  return outdatedBy(operationName).includes('cabinetAds') ? advertsIn(answer) : [];
};

/** Reports own adverts that any screen has published, hidden, shown, paid, renewed or deleted. */
export const ownAdvertsLink = new ApolloLink((operation, forward) =>
  forward(operation).map((answer) => {
    if (!answer.data || answer.errors?.length) return answer;
    const adverts = changedBy(operation, answer.data);
    // States public, unpaid, public give two rounds: the first and third advert together, then the
    // second.
    for (const state of new Set(adverts.map((advert) => advert.state))) {
      const changed = adverts.filter((advert) => advert.state === state);
      announceOwnAdverts({
        ids: changed.map(({ id }) => id),
        state,
        adverts: changed,
        areRenewed: operation.operationName.startsWith('Republish'),
      });
    }
    return answer;
  }),
);
