import { type ApolloError, useApolloClient } from '@apollo/client';
import { emptyAnswerError } from '@/api/failures';
import { GetUserTrackingIdDocument, type GetUserTrackingIdQuery } from '@/graphql/generated';
import { onGateway } from '@/graphql/repository';
import { readUserTrackingId, storeUserTrackingId, trackingIdError, userTrackingId } from '@/state/trackingId';

/** Returns a function that gives the phone its tracking id, unless it has one already. */
export function useTrackingId() {
  const client = useApolloClient();

  // asked without a hook, so that no change of person or language asks for another id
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
      // nobody needs to wait any longer
      if (userTrackingId() === undefined) userTrackingId('');
    }
  };
}
