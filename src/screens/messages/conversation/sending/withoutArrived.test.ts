/*
 * Checks which parts of a draft `withoutArrived` removes, given the messages of a conversation:
 * texts by id, direction and content, pictures by file name.
 */
import type { ChatMessage } from '@/api/rest/chat';
import { withoutArrived } from './withoutArrived';

const message = (id: number, text: string, direction = 'outgoing') =>
  ({ id, text, direction }) as ChatMessage;
const picture = { id: '1', fileName: 'foto.jpg', uri: '' };
const unanswered = { text: 'Da & nu', lastId: 7 };

// `lastId` is 7, so message 8 can match and 7 cannot. In the second row the 7 characters and the
// line break are cut off, leaving "Azi?". No message has files, so the picture stays.
test.each([
  ['arrived', 'Da & nu', [message(8, 'Da &amp; nu')], ''],
  ['arrived, and more was typed since', 'Da & nu\nAzi?', [message(8, 'Da &amp; nu')], 'Azi?'],
  ['arrived, and was changed since', 'Da & nu!', [message(8, 'Da &amp; nu')], 'Da & nu!'],
  ['said before', 'Da & nu', [message(7, 'Da &amp; nu')], 'Da & nu'],
  ['said by the contact', 'Da & nu', [message(8, 'Da &amp; nu', 'incoming')], 'Da & nu'],
])('a text that %s', (_, text, messages, left) => {
  expect(withoutArrived({ text, pictures: [picture], unanswered }, messages)).toMatchObject({
    text: left,
    pictures: [picture],
  });
});

test('a picture goes, and a text that was never sent stays', () => {
  const arrived = { ...message(8, ''), files: [{ url: 'https://media/foto.jpg' }] } as ChatMessage;
  // Missing files and addresses must be passed over without throwing.
  const odd = { ...message(9, ''), text: 12, files: [null, { url: null }] } as unknown as ChatMessage;
  expect(withoutArrived({ text: 'Da', pictures: [picture] }, [odd, arrived, message(9, 'Da')])).toEqual({
    text: 'Da',
    pictures: [],
  });
});
