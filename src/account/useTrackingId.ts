import { type ApolloError, useApolloClient } from '@apollo/client';
import { emptyAnswerError } from '@/api/failures';
import { GetUserTrackingIdDocument, type GetUserTrackingIdQuery } from '@/graphql/generated';
import { onGateway } from '@/graphql/repository';
import { readUserTrackingId, storeUserTrackingId, trackingIdError, userTrackingId } from '@/state/trackingId';

/** Returns a function that gives the phone its tracking id, unless it has one already. */
export function useTrackingId() {
  const client = useApolloClient();

  // a query of a hook would run again after a change of user or language, and get another id
  const ask = async () => {
    try {
      const { data } = await client.query<GetUserTrackingIdQuery>(
        onGateway({ query: GetUserTrackingIdDocument, fetchPolicy: 'no-cache' }),
      );
      const id = data.getUserTrackingID?.userTrackingId;
      if (!id) throw emptyAnswerError();
      trackingIdError(undefined);
      return id;
    } catch (error) {
      trackingIdError(error as ApolloError);
      throw error;
    }
  };

  return async () => {
    try {
      if (await readUserTrackingId()) return;
      await storeUserTrackingId(await ask());
    } finally {
      // requests that wait for the id go on without it
      if (userTrackingId() === undefined) userTrackingId('');
    }
  };
}
