import { type ApolloError, useApolloClient } from '@apollo/client';
import { GetUserTrackingIdDocument, type GetUserTrackingIdQuery } from '@/graphql/generated';
import { onGateway } from '@/graphql/repository';
import { keepUserTrackingId, readUserTrackingId, trackingIdError, userTrackingId } from '@/state/trackingId';

/** Returns a function that gives the phone its tracking id, unless it has one already. */
export function useTrackingId() {
  const client = useApolloClient();

  // asked without a hook, so that no change of person or language asks for another id
  const ask = () =>
    client
      .query<GetUserTrackingIdQuery>(onGateway({ query: GetUserTrackingIdDocument }))
      .catch((error: ApolloError) => {
        trackingIdError(error);
        throw error;
      });

  return async () => {
    try {
      if (await readUserTrackingId()) return;
      const { data } = await ask();
      trackingIdError(undefined);
      const id = data.getUserTrackingID?.userTrackingId;
      if (id) await keepUserTrackingId(id);
    } finally {
      // nobody needs to wait any longer
      if (userTrackingId() === undefined) userTrackingId('');
    }
  };
}
