/*
 * Checks that a message draft survives a lost response or an app restart without losing or
 * repeating anything. startSending moves the content out of the field, returnToField puts it back,
 * readDrafts restores stored drafts, and withoutArrived removes what the conversation already
 * shows as sent.
 */
import type { ChatMessage } from '@/api/rest/chat';
import { type Draft, emptyDraft, readDrafts, returnToField, startSending, withoutArrived } from './draft';

/**
 * The text is given as the service returns it, with "&" escaped as "&amp;", while a draft holds
 * what was typed.
 */
const message = (id: number, text: string, direction = 'outgoing') =>
  ({ id, text, direction, files: [] }) as unknown as ChatMessage;
const withPicture = (id: number, name: string) =>
  ({ ...message(id, ''), files: [{ url: `https://media/${name}` }] }) as ChatMessage;

const picture = { id: '1', fileName: 'foto.jpg', uri: '' };
const other = { id: '2', fileName: 'alta.jpg', uri: '' };
/**
 * Only outgoing messages with an id above 7 can be this text; message 7 with the same words was
 * there before.
 */
const unanswered = { text: 'Da & nu', lastId: 7 };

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
  // A text that isn't a string and files without a URL must be passed over without an error.
  const odd = { ...message(9, ''), text: 12, files: [null, { url: null }] } as unknown as ChatMessage;
  const messages = [odd, withPicture(8, 'foto.jpg'), message(9, 'Da')];
  // Without an unanswered text, message 9 with the same "Da" doesn't empty the field.
  expect(withoutArrived({ text: 'Da', pictures: [picture] }, messages)).toEqual({ text: 'Da', pictures: [] });
});

test('what the phone ended the app with comes back, except for what has arrived', () => {
  const sending = startSending({ text: ' Vin azi ', pictures: [picture, other] }, 7);
  expect(sending).toMatchObject({ text: '', pictures: [] });
  // The trip through JSON imitates storage. The text being sent returns above the one typed since,
  // on a line of its own.
  const { draft } = readDrafts(
    JSON.parse(JSON.stringify({ draft: returnToField({ ...sending, text: 'La șase' }) })),
  );
  expect(draft).toMatchObject({ text: 'Vin azi\nLa șase', pictures: [picture, other] });

  // Pictures are matched by the file name in the URL, so only the first goes, and the text stays
  // until its own message comes.
  const left = withoutArrived(draft!, [withPicture(8, 'foto.jpg')]);
  expect(left).toMatchObject({ text: 'Vin azi\nLa șase', pictures: [other] });
  expect(withoutArrived(left, [withPicture(9, 'alta.jpg'), message(10, 'Vin azi')])).toEqual({
    text: 'La șase',
    pictures: [],
  });
});

test.each<[string, Draft]>([
  ['sent whole', { ...emptyDraft, outgoing: { text: '', pictures: [], lastId: 7 } }],
  ['blank', startSending({ text: '  ', pictures: [] }, 7)],
])('nothing comes back of a draft that was %s', (_, draft) => {
  expect(returnToField(draft)).toEqual(emptyDraft);
});

test('a damaged draft leaves the others', () => {
  // A wrong type or an incomplete unanswered part discards the whole draft, but a damaged picture
  // is dropped alone, so d keeps its text and its good picture.
  const damaged = {
    a: { text: 1 },
    b: null,
    c: { text: 'Da', unanswered: {} },
    d: { text: 'Nu', pictures: [{}, picture] },
  };
  expect(readDrafts(damaged)).toEqual({ d: { text: 'Nu', pictures: [picture] } });
});
