/*
 * Sends documents through the whole link chain of a real client and looks at both ends: what
 * reaches `fetch` and what comes back to the caller. Only `fetch`, the account module, the error
 * reporter and the navigation are mocked. A test sets the backend's reply with `answer`, sends a
 * document with `run` and reads the request with `sent`. Nearly all tests share one client, so
 * state inside its links lives on from test to test, while `beforeEach` restores the usual user
 * and reply.
 */
import { type DocumentNode, gql } from '@apollo/client';
import { DefaultEndpointsDomains, DomainNamesEnum } from '@/config/endpointDomains';
import * as account from '@/platform/account/auth';
import { captureException, captureMessage } from '@/platform/errorReporter';
import { openRoute } from '@/routes/openRoute';
import { createApolloClient } from './createApolloClient';

// Jest hoists these calls above the imports, so the client's own modules get the mocks as well.
jest.mock('@/platform/account/auth');
jest.mock('@/platform/errorReporter');
jest.mock('@/routes/openRoute');

const TOKEN = "ana's token";
const ana = { token: TOKEN, login: 'ana' };
const users = account as jest.Mocked<typeof account>;
const fetchMock = jest.fn<Promise<Response>, [string, RequestInit]>();
/**
 * Runs the callback at once, so that the steps after a sign-out happen within the test.
 */
const logOut = jest.fn(async ({ callback }) => callback());

const response = (body: unknown, status = 200) =>
  ({
    ok: status < 300,
    status,
    // A string is returned as it stands, which lets a test reply with HTML or with an empty body.
    text: async () => (typeof body === 'string' ? body : JSON.stringify(body)),
  }) as Response;
const answer = (body: unknown, status?: number) => fetchMock.mockResolvedValue(response(body, status));

/**
 * Gives work that no request waits for, such as the sign-in check after an ordinary failure, time
 * to finish before the mocks are counted.
 */
const settled = () => new Promise((resolve) => setTimeout(resolve, 5));

const client = createApolloClient();
const run = async (query: DocumentNode, variables = {}, context = {}) => {
  // Fragments are definitions too, but have no `operation` key.
  const isMutation = query.definitions.some((part) => 'operation' in part && part.operation === 'mutation');
  // With `no-cache` each query reaches `fetch`, even if an earlier test has asked the same.
  const { data } = isMutation
    ? await client.mutate({ mutation: query, variables, context })
    : await client.query({ query, variables, context, fetchPolicy: 'no-cache' });
  return data;
};
/**
 * Reads the latest request by default, and throws if there was none.
 */
const sent = (index = fetchMock.mock.calls.length - 1) => {
  const [url, init] = fetchMock.mock.calls[index]!;
  return { url, ...init, headers: init.headers as Record<string, string> };
};

beforeEach(() => {
  // This forgets the calls but keeps the implementations. Without the lines below, a reply or a
  // user set by one test would leak into the next.
  jest.clearAllMocks();
  globalThis.fetch = fetchMock as unknown as typeof fetch;
  answer({ data: { ad: null } });
  users.getInMemoryUser.mockResolvedValue(ana as never);
  users.getUserInfo.mockResolvedValue(ana as never);
});

const AD = gql`query Ad($input: Any, $host: Any) { ad(input: $input, host: $host) }`;

it('fails a request whose answer lacks data that the request needs', async () => {
  expect(await run(AD)).toEqual({ ad: null });
  // The same reply passed a line earlier: a null field is a failure only for a request that says
  // it needs the field.
  await expect(run(AD, {}, { needs: 'ad' })).rejects.toThrow('An answer without ad');
  answer({ data: { ad: 7 } });
  expect(await run(AD, {}, { needs: 'ad' })).toEqual({ ad: 7 });
  // Null in place of the whole `data` fails even without `needs`.
  answer({ data: null });
  await expect(run(AD)).rejects.toThrow('An answer without data');

  // an empty list is an answer: there are no messages yet
  answer({ data: { ad: { messages: [] } } });
  expect(await run(AD, {}, { needs: 'ad.messages' })).toEqual({ ad: { messages: [] } });
  answer({ data: { ad: { messages: null } } });
  await expect(run(AD, {}, { needs: 'ad.messages' })).rejects.toThrow('An answer without ad.messages');
  // In a list of paths, one that is present is enough: `ad.messages` is null, but `ad` is an
  // object.
  expect(await run(AD, {}, { needs: ['ad.messages', 'ad'] })).toEqual({ ad: { messages: null } });
});

describe('backends', () => {
  // `httpLink` looks for the host in the variables, then in the context, then takes the default.
  // Only the first way changes the headers here: `marketplace` gets `auth` without `token`, while
  // `master` in the context leaves both in place.
  test.each([
    ['none', {}, {}, '/content/new_graphql', { token: TOKEN, auth: TOKEN }],
    [
      'in the context: its address only',
      {},
      { host: 'master' },
      '/gateway/graphql/',
      { token: TOKEN, auth: TOKEN },
    ],
    ['in the variables: its headers, too', { host: 'marketplace' }, {}, '/business/graphql', { auth: TOKEN }],
  ])('%s', async (_, variables, context, address, tokens) => {
    // The `desktop` source has to lose against the app's own headers: `android` is expected below.
    await run(AD, variables, { headers: { source: 'desktop' }, ...context });

    const { url, headers, body, credentials } = sent();
    expect(url.endsWith(address)).toBe(true);
    expect(credentials).toBe('omit');
    expect(headers).toMatchObject({
      source: 'android',
      lang: 'ro',
      'application-tavlo-framework-type': 'react',
    });
    // The explicit `undefined` makes a missing `token` part of the comparison, so a row that
    // doesn't list it fails if one is sent.
    expect({ token: headers.token, auth: headers.auth }).toEqual({ token: undefined, ...tokens });
    expect(JSON.parse(String(body)).variables).toEqual(variables);
  });

  test('a visitor sends no token header', async () => {
    // Nobody is in memory and reading the stored token fails as well. The request must still go
    // out, and the storage error becomes a message in the reporter.
    users.getInMemoryUser.mockResolvedValue(undefined);
    users.getUserToken.mockRejectedValue(new Error('locked'));

    await run(AD);

    expect(sent().headers).not.toHaveProperty('auth');
    expect(captureMessage).toHaveBeenCalledWith(
      'Error on read/write key from secure storage: {"name":"Error","message":"locked"}',
    );
  });

  test('objects from the cache are sent back without their types', async () => {
    // The type sits in an object within a list, so the removal has to reach nested values.
    await run(AD, { input: { filters: [{ __typename: 'Ads_FiltersValue', filterId: 1 }] } });

    expect(JSON.parse(String(sent().body)).variables).toEqual({ input: { filters: [{ filterId: 1 }] } });
  });
});

describe('failures', () => {
  const offline = () => fetchMock.mockRejectedValue(new TypeError('Failed to fetch'));
  const fail = async (times = 1) => {
    // The index makes the variables differ. Apollo would merge identical queries in flight into
    // one request, and there would be a single failure instead of three.
    const runs = Array.from({ length: times }, (_, index) =>
      run(AD, { input: index }, { logOut }).catch((error) => error),
    );
    const errors = await Promise.all(runs);
    await settled();
    return errors[0];
  };

  // The last column is the number of sign-outs. Only a clear verdict on the sign-in counts: a 401,
  // or a check that returns no user. Being offline, a 503 and a 429 say nothing about the token,
  // so the user stays signed in.
  test.each([
    ['offline', () => users.getUserInfo.mockRejectedValue(new Error('Network request failed')), 0],
    ['service down', () => users.getUserInfo.mockRejectedValue({ statusCode: 503 }), 0],
    [
      'check refused because of too many requests',
      () => users.getUserInfo.mockRejectedValue({ statusCode: 429 }),
      0,
    ],
    ['valid', () => {}, 0],
    ['refused', () => users.getUserInfo.mockRejectedValue({ statusCode: 401 }), 1],
    ['no answer', () => users.getUserInfo.mockResolvedValue(undefined), 1],
  ])('three at once, sign-in %s', async (_, arrange, signOuts) => {
    offline();
    arrange();

    expect((await fail(3)).networkError.message).toBe('Network request failed');
    // Failures at the same time share one check. A finished check isn't reused, though: the client
    // stays the same and each row expects a new call.
    expect(users.getUserInfo).toHaveBeenCalledTimes(1);
    expect(logOut).toHaveBeenCalledTimes(signOuts);
    expect(openRoute).toHaveBeenCalledTimes(signOuts);
    expect(captureException).toHaveBeenCalledTimes(3);
  });

  // The 403 and the GraphQL row are recognised by the text "Unauthorized", since their status
  // alone doesn't tell.
  test.each([
    ['REST', { error_message: 'Unauthorized' }, 401],
    ['a refused subscription', { error_message: 'Unauthorized' }, 403],
    ['GraphQL', { data: null, errors: [{ message: 'Unauthorized' }] }, 200],
  ])('the sheet about an expired sign-in opens before the request fails: %s', async (_, body, status) => {
    answer(body, status);
    users.getUserInfo.mockResolvedValue(undefined);
    await expect(run(AD, {}, { logOut })).rejects.toThrow();
    // There is no `settled()` before this line on purpose: the sheet must already be open when the
    // request rejects, which holds because `errorLink` delivers the failure after the check.
    expect(openRoute).toHaveBeenCalledTimes(1);
  });

  // The last two columns count `captureException` and `captureMessage`. An empty `errors` list is
  // still truthy, so `errorLink` reports it. In the last row the reply has data and a failure
  // status, so it arrives as an answer and then as a failure; `isReported` keeps the second
  // arrival from repeating the message.
  test.each([
    ['a failure status', { error_message: 'no' }, 400, 1, 0],
    ['GraphQL errors', { data: null, errors: [{ message: 'no' }] }, 200, 0, 1],
    ['an empty list of them', { data: { ad: 1 }, errors: [] }, 200, 0, 1],
    ['both', { data: {}, errors: [{ message: 'no' }] }, 500, 1, 1],
  ])('%s: one report of each kind', async (_, body, status, exceptions, messages) => {
    answer(body, status);

    await fail();

    expect([captureException, captureMessage].map((report) => jest.mocked(report).mock.calls.length)).toEqual(
      [exceptions, messages],
    );
    expect(users.getUserInfo).toHaveBeenCalledTimes(1);
  });

  test('a report repeats the request without the token', async () => {
    answer({}, 500);

    // The token is also put into the variables, because the report has to drop it there as well as
    // from the headers.
    await run(AD, { input: { token: TOKEN, text: "it's here" } }).catch(() => {});

    const [, report] = jest.mocked(captureException).mock.calls[0]!;
    expect(JSON.stringify(report)).not.toContain(TOKEN);
    expect(report?.tags).toEqual({ errorType: 'network-error', operationName: 'Ad' });
    const curl = String(report?.attachments?.[0]?.data);
    expect(curl).toMatch(
      /^curl -v -X POST 'http\S+\/gateway\/graphql\/' -H 'Application-Tavlo-OS-Type: Android' /,
    );
    // Within single quotes a shell needs `'\''` for an apostrophe: close the quotes, add an
    // escaped one, open them again.
    expect(curl).toContain(`"variables":{"input":{"text":"it'\\''s here"}}`);
  });

  test('a report leaves out messages to a seller', async () => {
    answer({}, 500);
    const message = { receiver_user_id: '7', text: 'Unde ne vedem?' };
    await run(gql('mutation SendUserMessage($input: Any) { send(input: $input) }'), { input: message }).catch(
      () => {},
    );
    const [, report] = jest.mocked(captureException).mock.calls[0]!;
    // `text` is gone, but the receiver remains. The report about `Ad` above keeps its `text`, so
    // the key alone doesn't decide.
    expect(report?.attachments?.[0]?.data).toContain('"variables":{"input":{"receiver_user_id":"7"}}');
    expect(JSON.stringify(report)).not.toContain('Unde');
  });
});

/**
 * Builds a document with one REST field. The default of `$limit` matters for the addresses: a
 * `limit` of undefined falls back to 20 and is sent as `page_size=20`.
 */
const rest = (annotation: string, args = '', selection = '{ success }') =>
  gql(
    `query Rest($id: Any, $text: Any, $input: Any, $limit: Int = 20) { result${args} @rest(${annotation}) ${selection} }`,
  );

describe('REST documents', () => {
  beforeEach(() => answer({ success: true }));

  const id = '(id: $id)';
  // A single value is encoded whole, so the slash in `a/b&c` can't start a new path segment.
  // `{args}` writes each argument as a pair, but leaves out undefined ones and objects. A
  // parameter whose value is missing disappears with its name, like `lang`. A ready-made piece
  // keeps its keys and has its values encoded anew: `+` is read as a space and becomes `%20`, and
  // `z==` is split at the first `=`, which gives `z=%3D`.
  test.each([
    ['no endpoint', 'path: "/ads"', '', {}, '/site/api/v3/ads'],
    [
      'a value in the path',
      'endpoint: "chat", path: "/contacts/{args.id}/typing"',
      id,
      { id: 'a/b&c' },
      '/account/chat/ajax/contacts/a%2Fb%26c/typing',
    ],
    [
      'one in the query',
      'endpoint: "map", path: "/list_cities?q={args.id}"',
      id,
      { id: 'Bălți & co' },
      '/map/ru/map/webmap/list_cities?q=B%C4%83l%C8%9Bi%20%26%20co',
    ],
    [
      'all arguments',
      'endpoint: "topbar", path: "/all?fixed=1&{args}"',
      '(page_size: $limit, none: $id, text: $text, input: $input)',
      { text: 'a=b', input: { x: 1 }, limit: undefined },
      '/account/all?fixed=1&page_size=20&text=a%3Db',
    ],
    [
      'a ready-made piece',
      'endpoint: "base", path: "/ads?lang={args.none}&{args.id}&{args.text}"',
      '(id: $id, text: $text)',
      { id: 'all', text: 'x=1&y=a+b%3D&z==' },
      '/site/ads?all&x=1&y=a%20b%3D&z=%3D',
    ],
    [
      'an object',
      'path: "/product?{args.info}"',
      '(info: { product_id: $id, lang: $text })',
      { id: 5 },
      '/site/api/v3/product?product_id=5',
    ],
  ])('address with %s', async (_, annotation, args, variables, address) => {
    await run(rest(annotation, args), variables, { host: 'master' });

    expect(sent().url.replace(/^http:\/\/[^/]+/, '')).toBe(address);
  });

  // An empty value would leave `/ads//x`, and `..` would climb out of `/ads`. Such a request has
  // to fail before anything is sent.
  test.each(['', '..', undefined])("%p can't be a part of an address", async (value) => {
    await expect(run(rest('path: "/ads/{args.id}/x"', id), { id: value })).rejects.toThrow("can't be a part");
    expect(fetchMock).not.toHaveBeenCalled();
  });

  test("the map service doesn't get the token", async () => {
    await run(rest('endpoint: "map", path: "/x"'));
    expect(Object.keys(sent().headers)).not.toEqual(expect.arrayContaining(['token']));
    expect(sent().headers).toMatchObject({ lang: 'ro', source: 'android' });
    expect(sent().headers.auth).toBeUndefined();

    // The same user with another endpoint: it is the endpoint that decides about the tokens, not
    // the sign-in.
    await run(rest('endpoint: "chat", path: "/x"'));
    expect(sent().headers).toMatchObject({ token: TOKEN, auth: TOKEN });
  });

  const form = 'bodySerializer: "formSimpleSerializer"';
  // The `input` argument becomes the body, except with GET. A bare text is still encoded as JSON,
  // hence the inner quotes. A form repeats the key for each item of a list, writes false as text
  // and skips undefined. An empty list sends one empty entry, as the key would otherwise vanish
  // from the form.
  test.each([
    ['JSON', 'method: "POST"', { a: 1 }, '{"a":1}'],
    ['a bare text', 'method: "POST"', 'u1', '"u1"'],
    ['nothing', 'method: "DELETE"', undefined, undefined],
    ['nothing with a GET', 'method: "GET"', { a: 1 }, undefined],
    [
      'a form',
      `method: "POST", ${form}`,
      { files: ['a', 'b'], on: false, none: undefined, tags: ['x'] },
      [
        ['files', 'a'],
        ['files', 'b'],
        ['on', 'false'],
        ['tags', 'x'],
      ],
    ],
    ['an empty list', `method: "PUT", ${form}`, { ads_ids: [] }, [['ads_ids', '']]],
  ])('body: %s', async (_, annotation, input, expected) => {
    await run(rest(`path: "/x", ${annotation}`, '(input: $input)'), { input });

    const { body, headers } = sent();
    expect(body instanceof FormData ? [...(body as unknown as Iterable<unknown>)] : body).toEqual(expected);
    // A form must go without this header: `fetch` adds the multipart type itself, with the
    // boundary that separates the parts.
    expect(headers['Content-Type']).toBe(typeof expected === 'string' ? 'application/json' : undefined);
  });

  test('the answer has the names of the document, and whole objects where nothing is selected', async () => {
    answer({
      chunks: [{ boosters: [{ _id: '7', is_booster: true, ad: { user_id: 1 }, empty: '' }] }],
      extra: 1,
    });
    const query = gql`
      query Boosters {
        result @rest(path: "/boosters", type: "Booster") {
          chunks { boosters { ...Item ad missing { id } empty { id } } }
        }
      }
      fragment Item on AdListItem { id: _id isBooster: is_booster }
    `;
    // `_id` and `is_booster` get the document's names, and the type comes from the fragment's
    // condition. `ad` has no selection and stays whole. `missing` is absent from the reply and
    // `empty` is a text where an object is selected, so both become null. `extra` was not asked
    // for and is dropped.
    const item = {
      __typename: 'AdListItem',
      id: '7',
      isBooster: true,
      ad: { user_id: 1 },
      missing: null,
      empty: null,
    };

    // Unlike `run`, this query uses the cache, which the next checks read.
    const { data } = await client.query({ query });

    expect(data).toEqual({ result: { __typename: 'Booster', chunks: [{ boosters: [item] }] } });
    // `readQuery` returns null if a selected field was not written, so this proves that the cached
    // answer is complete.
    expect(client.readQuery({ query })).toEqual(data);
    // The array makes Jest take the text as one key instead of a path. `isBooster` belongs to the
    // cache key, so an advert shown as a booster and the same advert in a plain row are separate
    // entries.
    expect(client.cache.extract()).toHaveProperty(['AdListItem:{"id":"7","isBooster":true}']);
  });

  test('an empty answer is an empty object, a list keeps its rows', async () => {
    answer('', 204);
    // The empty reply counts as `{}`, and the selected `success` is filled in as null.
    expect(await run(rest('path: "/x"'))).toEqual({ result: { success: null } });
    answer([{ success: 1 }]);
    expect(await run(rest('path: "/x", type: "Row"'))).toEqual({
      result: [{ __typename: 'Row', success: 1 }],
    });
  });

  // An empty body is fine with status 204 above, but with 200 it fails this query. For the HTML
  // page, `errorLink` replaces the parser's message with the network text, while `bodyText` keeps
  // what arrived.
  test.each([
    [
      'a failure status',
      { reason: 'Duplicate message' },
      404,
      { statusCode: 404, result: { reason: 'Duplicate message' } },
    ],
    [
      'a page instead of JSON',
      '<html>',
      200,
      { statusCode: 200, bodyText: '<html>', message: 'Network request failed' },
    ],
    ['nothing in answer to a question', '', 200, { statusCode: 200 }],
  ])('%s fails the operation', async (_, body, status, failure) => {
    answer(body, status);

    await expect(run(rest('path: "/x"'))).rejects.toMatchObject({ networkError: failure });
  });

  test('a client with other origins sends its requests there', async () => {
    // `chat` has no origin of its own here: it follows the one for `TOPBAR`. Replacing that moves
    // the request, and the `/account` prefix seen above goes with the default origin.
    const other = createApolloClient({
      ...DefaultEndpointsDomains,
      [DomainNamesEnum.TOPBAR]: 'https://test.example',
    });
    await other.query({ query: rest('endpoint: "chat", path: "/x"') });

    expect(sent().url).toBe('https://test.example/chat/ajax/x');
  });
});
