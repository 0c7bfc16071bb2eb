/*
 * Checks that money is taken once even when answers get lost. Each test gives `payOnce` a scripted
 * `send` and `findPaid`, then counts the sends and looks at the outcome. Attempts with an unknown
 * result stay in the module between calls, and also between tests, so the order of calls within a
 * test is part of the scenario.
 */
import { ApolloError, ApolloLink, execute, gql, Observable } from '@apollo/client';
import { waitingLink } from '@/api/client/waitingQueries';
import { type Payment, payOnce } from './payOnce';

/**
 * An error from the service itself counts as a refusal, so nothing was sold. A network error
 * leaves the outcome open.
 */
const refused = new ApolloError({ graphQLErrors: [{ message: 'not_enough_money' } as never] });
const noAnswer = new ApolloError({ networkError: new Error('Network request failed') });

let service = 0;
/** A service whose answers get lost as told: whether the money has left is another question. */
const prepare = (adIds = ['1']) => {
  // A new service name for each test keeps it from meeting the unsettled attempts of earlier ones.
  service += 1;
  const send = jest.fn<Promise<object | null>, []>().mockResolvedValue({ transaction: 7 });
  // Unless a test says otherwise, nothing turns out to be paid.
  const findPaid = jest.fn<Promise<string[]>, []>().mockResolvedValue([]);
  const onPartlyPaid = jest.fn();
  const payment: Payment<object> = { service: String(service), adIds, send, findPaid, onPartlyPaid };
  return { payment, send, findPaid, onPartlyPaid };
};

it('pays again at each press once the outcome of the last one is known', async () => {
  const { payment, send, findPaid } = prepare();
  await expect(payOnce(payment)).resolves.toEqual({ answer: { transaction: 7 } });
  send.mockRejectedValueOnce(refused);
  await expect(payOnce(payment)).rejects.toBe(refused);
  await payOnce(payment);
  expect(send).toHaveBeenCalledTimes(3);
  // A success and a first refusal are both clear outcomes, so neither leaves an attempt to ask
  // about.
  expect(findPaid).not.toHaveBeenCalled();
});

it.each([
  ['no answer', () => Promise.reject(noAnswer)],
  ['an answer without a result', () => Promise.resolve(null)],
])('takes the money once after %s', async (_, loseAnswer) => {
  const { payment, send, findPaid } = prepare();
  send.mockImplementationOnce(loseAnswer);
  findPaid.mockResolvedValueOnce(['1']);
  // The empty result means paid without an answer.
  await expect(payOnce(payment)).resolves.toEqual({});
  expect(send).toHaveBeenCalledTimes(1);
});

it('asks first after a payment that nothing is known of, and pays only when the answer shows nothing paid', async () => {
  const { payment, send, findPaid } = prepare();
  send.mockRejectedValueOnce(noAnswer);
  await expect(payOnce(payment)).rejects.toBe(noAnswer);

  // While the question itself fails, the earlier attempt stays open and nothing may be sent.
  findPaid.mockRejectedValueOnce(noAnswer);
  await expect(payOnce(payment)).rejects.toThrow();
  expect(send).toHaveBeenCalledTimes(1);

  // another screen compares with what it shows itself: the first one's look counts
  const reopened = { ...payment, findPaid: jest.fn() };
  await payOnce(reopened);
  expect(send).toHaveBeenCalledTimes(2);
  expect(reopened.findPaid).not.toHaveBeenCalled();
});

it('finds out that the first of two payments has worked late when the second is refused', async () => {
  const { payment, send, findPaid } = prepare();
  send.mockRejectedValueOnce(noAnswer);
  await expect(payOnce(payment)).rejects.toBe(noAnswer);

  send.mockRejectedValueOnce(refused);
  // The first look, before the second payment, finds nothing, so it is sent. After the refusal the
  // second look finds the advert paid, and the refusal is dropped.
  findPaid.mockResolvedValueOnce([]).mockResolvedValueOnce(['1']);
  await expect(payOnce(payment)).resolves.toEqual({});
});

it('takes a payment from another screen for its own while that one is on its way', async () => {
  const { payment, send } = prepare();
  // The first call registers its attempt before it waits, so the second finds it and takes over
  // its result.
  await expect(Promise.all([payOnce(payment), payOnce(payment)])).resolves.toEqual([
    { answer: { transaction: 7 } },
    {},
  ]);
  expect(send).toHaveBeenCalledTimes(1);
});

it('sends a setting to all adverts again that only some of them have', async () => {
  const { payment, send, findPaid } = prepare(['1', '2']);
  // Without `onPartlyPaid` a partial result counts as not done, and both adverts are sent again.
  const setting = { ...payment, onPartlyPaid: undefined };
  send.mockRejectedValueOnce(noAnswer);
  findPaid.mockResolvedValue(['1']);
  await expect(payOnce(setting)).rejects.toBe(noAnswer);
  await expect(payOnce(setting)).resolves.toEqual({ answer: { transaction: 7 } });
});

it('lets those of several adverts leave that are paid, and says so', async () => {
  const { payment, send, findPaid, onPartlyPaid } = prepare(['1', '2']);
  payment.news = 'republication_activate';
  send.mockRejectedValueOnce(noAnswer);
  findPaid.mockResolvedValue(['1']);
  // The error carries the news text, although one of the two adverts is still unpaid.
  await expect(payOnce(payment)).rejects.toThrow('republication_activate');
  expect(onPartlyPaid).toHaveBeenCalledWith(['1']);

  // The open attempt covers advert 2 as well, so it is asked about first. It shows only advert 1
  // as paid, and the payment for 2 goes out.
  await expect(payOnce({ ...payment, adIds: ['2'] })).resolves.toEqual({ answer: { transaction: 7 } });
});

it('asks anew for what had left before the money did', async () => {
  // Never answers, so the query is still waiting when the payment ends and has to be sent a second
  // time.
  const ask = jest.fn(() => new Observable<never>(() => {}));
  const query = gql`query Balance { balance }`;
  const asked = execute(waitingLink.concat(new ApolloLink(ask)), { query }).subscribe(() => {});
  await payOnce(prepare().payment);
  expect(ask).toHaveBeenCalledTimes(2);
  asked.unsubscribe();
});
