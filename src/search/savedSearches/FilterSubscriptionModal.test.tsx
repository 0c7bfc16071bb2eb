/*
 * Checks which words the window shows for a failed save: the server's own for a refusal, a general
 * sentence for an empty answer, and no alert for an error without a message.
 */
import { ApolloError } from '@apollo/client';
import { GraphQLError } from 'graphql';
import type { ComponentProps } from 'react';
import { emptyAnswerError } from '@/api/failures';
import { render } from '@/testing/render';
import { FilterSubscriptionModal } from './FilterSubscriptionModal';

type Props = ComponentProps<typeof FilterSubscriptionModal>;

it.each([
  [
    'a refusal',
    new ApolloError({ graphQLErrors: [new GraphQLError('Prea multe căutări')] }),
    'Prea multe căutări',
  ],
  ['an empty answer', emptyAnswerError(), 'Ceva nu a mers bine'],
  ['nothing', new ApolloError({ graphQLErrors: [] }), undefined],
])('says why a search was not saved: %s', (_, err, words) => {
  const subscriptionData = { visibility: true, title: '', notifications: false, err };
  const { queryByRole } = render(<FilterSubscriptionModal {...({ subscriptionData } as Props)} />);
  // Without an alert `queryByRole` returns null, and the chain gives the undefined that the last
  // row expects.
  expect(queryByRole('alert')?.textContent).toBe(words);
});
