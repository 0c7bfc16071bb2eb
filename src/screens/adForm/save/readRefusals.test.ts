/*
 * Checks how a failed save becomes messages by feature id: a GraphQL error is placed by the last
 * part of its `field`, and an error without any GraphQL error goes to `root`.
 */
import { ApolloError } from '@apollo/client';
import { GraphQLError } from 'graphql';
import { networkFailedError } from '@/config/errorTexts';
import { languageReady } from '@/i18n/i18n';
import { readRefusals } from './readRefusals';

// The expected texts are Romanian translations, so the tests have to wait for the language.
beforeAll(() => languageReady);

const refuse = (message: string, extensions?: object) =>
  new GraphQLError(message, { extensions: { ...extensions } });

test('a refusal belongs to its field, or to the whole form if the field is not shown', () => {
  const i18n = { ro: 'Preț refuzat', ru: 'Цена отклонена' };
  const graphQLErrors = [
    refuse('price', { field: 'features.2', i18n }),
    refuse('area', { field: 'features.244' }),
    refuse('unknown feature', { field: 'features.999' }),
  ];
  // `features.244` brings no `i18n`, so its own message is kept. 999 isn't shown, so `root` takes
  // the place of its id.
  expect(readRefusals(new ApolloError({ graphQLErrors }), (id) => id !== '999')).toEqual({
    2: { message: 'Preț refuzat' },
    244: { message: 'area' },
    root: { message: 'unknown feature' },
  });
});

test('a message written for developers is replaced', () => {
  const error = new ApolloError({ graphQLErrors: [refuse('Internal server error')] });
  expect(readRefusals(error, () => false).root?.message).toBe('Ceva nu a mers bine');
});

test('a request without network says so', () => {
  const error = new ApolloError({ networkError: new Error(networkFailedError) });
  expect(readRefusals(error, () => true).root?.message).toMatch(/^Controlați accesul la internet/);
});
