/*
 * Tests the saving and reading of sticky buckets through the phone storage, with error reports
 * mocked.
 */
import { captureMessage } from '@/platform/errorReporter';
import { phoneStorage } from '@/platform/storage';
import { CustomBucketService } from './stickyBuckets';

jest.mock('@/platform/errorReporter', () => ({ captureMessage: jest.fn() }));

const buckets = new CustomBucketService();
const ana = { attributeName: 'user_id', attributeValue: 'ana', assignments: { note__0: '1' } };

it('reads saved assignments by attribute', async () => {
  await buckets.saveAssignments(ana);
  expect(await phoneStorage.getItem('gbStickyBuckets__user_id||ana')).toBe(JSON.stringify(ana));
  // The result is keyed without the storage prefix, and `language` is left out because nothing is
  // saved for it.
  expect(await buckets.getAllAssignments({ user_id: 'ana', language: 'ro' })).toEqual({
    'user_id||ana': ana,
  });
});

// Only broken JSON is reported; a missing or incomplete record quietly counts as none.
it.each([
  ['nothing', null, 0],
  ['an empty record', '{}', 0],
  ['no assignments', '{"attributeName":"user_id","attributeValue":"ion"}', 0],
  ['broken JSON', '{"attr', 1],
])('treats %s as no assignments', async (_, stored, reports) => {
  jest.mocked(captureMessage).mockClear();
  // The first row stores nothing, and relies on there being no record for 'ion' yet.
  if (stored) await phoneStorage.setItem('gbStickyBuckets__user_id||ion', stored);
  expect(await buckets.getAssignments('user_id', 'ion')).toBeNull();
  expect(captureMessage).toHaveBeenCalledTimes(reports);
});
