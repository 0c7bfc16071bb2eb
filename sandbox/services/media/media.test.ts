/** @jest-environment node */
import sharp from 'sharp';
import type { SandboxRequest } from '../../server/types.ts';
import { createStore } from '../../store/store.ts';
import { media } from './media.ts';

/**
 * Shared by all tests here, so uploads stay in it after the test that made them.
 */
const store = createStore();

/**
 * Calls the service directly, without a server; the cast lets the request carry only what is set
 * here.
 */
const ask = async (method: string, path: string, files: File[] = []) => {
  const request = { method, path, files, headers: {}, query: new URLSearchParams(), body: undefined };
  return media.handle({ ...request, origin: 'http://host' } as SandboxRequest, store);
};

it('stores uploads under new names and serves them from every folder', async () => {
  const upload = '/upload/multi/00000000-0000-4000-8000-000000000001';
  // One name tries to climb out of its folder, and the other has a type that is not accepted.
  const sent = [
    new File(['one'], '../../main.ts', { type: 'image/png' }),
    new File(['two'], 'b.svg', { type: 'text/html' }),
  ];
  const reply = await ask('POST', upload, sent);
  const stored = reply!.json as { filename: string; url: { store: string }; input: object }[];
  expect(stored).toMatchObject([
    { input: { filename: '../../main.ts', extension: 'png', mime_type: 'image/png' } },
    { input: { filename: 'b.svg', extension: 'jpg', mime_type: 'image/jpeg' } },
  ]);
  const [first] = stored;
  // A UUID without its hyphens has 32 hex digits.
  expect(first!.filename).toMatch(/^[0-9a-f]{32}\.png$/);
  // Three unrelated folders show that only the last part of the path finds an upload.
  for (const folder of ['/chat/thumbnail/', '/tavlo/BoardImages/320x240/', '/store/'])
    expect(await ask('GET', `${folder}${first!.filename}`)).toMatchObject({
      type: 'image/png',
      body: Buffer.from('one'),
    });
  expect(await ask('POST', '/upload/multi/11111111-0000-4000-8000-000000000001', sent)).toMatchObject({
    status: 404,
  });
});

// The third path has two sizes: the first wins, and its zero height becomes 320 * 0.75 = 240. The
// avatar is a JPEG despite its .png name.
it.each([
  ['/tavlo/BoardImages/640x480/car-3-1.jpg', 'jpeg', 640, 480],
  ['/grelda/avatars/200x200/ana.png', 'jpeg', 200, 200],
  ['/thumbor/320x0/host/media/tavlo/BoardImages/900x900/car-3-1.jpg', 'jpeg', 320, 240],
  ['/icons/cars.svg', 'svg', 96, 96],
])('draws %s as %s in its size', async (path, format, width, height) => {
  const reply = await ask('GET', path);
  expect(await sharp(Buffer.from(reply!.body!)).metadata()).toMatchObject({ format, width, height });
});
