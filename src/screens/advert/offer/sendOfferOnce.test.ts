/*
 * Checks that an offer is sent again only when the conversation is known not to have it. `send`
 * and `find` are mocks, and each test has its own key, because unconfirmed offers are kept in a
 * module-level map that outlives a test.
 */
import { ApolloError } from '@apollo/client';
import { sendOfferOnce } from './sendOfferOnce';

const lost = new ApolloError({ networkError: new TypeError('Network request failed') });

test('after a lost connection, checks whether the offer has arrived before sending it again', async () => {
  let isThere = false;
  const send = jest.fn(async () => {
    isThere = true;
    throw lost;
  });
  const find = jest.fn(async () => isThere);
  const offer = { key: 'ana 7 100 eur', send, find };

  // The first call sends and then can't look, the second only tries to look, and the third finds
  // the offer without sending.
  find.mockRejectedValueOnce(lost);
  await expect(sendOfferOnce(offer)).rejects.toMatchObject({ message: 'offer_in_doubt' });
  find.mockRejectedValueOnce(lost);
  await expect(sendOfferOnce(offer)).rejects.toMatchObject({ message: 'offer_in_doubt' });
  await expect(sendOfferOnce(offer)).resolves.toBe(true);
  expect(send).toHaveBeenCalledTimes(1);
});

test('sends an offer again that has not arrived, and does not look for a refused one', async () => {
  const find = jest.fn(async () => false);
  const send = jest.fn().mockRejectedValueOnce(lost).mockResolvedValue({});
  const offer = { key: 'ana 7 200 eur', send, find };
  await expect(sendOfferOnce(offer)).rejects.toBe(lost);
  await expect(sendOfferOnce(offer)).resolves.toBe(true);
  // The two lookups are the one after the lost request and the one before the second sending.
  expect([send, find].map(({ mock }) => mock.calls.length)).toEqual([2, 2]);

  const refused = new ApolloError({ networkError: Object.assign(new Error(), { statusCode: 403 }) });
  send.mockRejectedValueOnce(refused);
  await expect(sendOfferOnce(offer)).rejects.toBe(refused);
  expect(find).toHaveBeenCalledTimes(2);
});
