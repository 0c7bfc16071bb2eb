/*
 * Checks that readReport collects an event and its attachment, and gives undefined for a session.
 */
import { readReport } from './envelope.ts';

it('parses an error report with an attachment of several lines', () => {
  // Has a line break and a letter of two bytes, so only a length counted in bytes finds its end.
  const curl = "curl 'http://localhost'\n-d 'știri'";
  const envelope = [
    '{"event_id":"1"}',
    '{"type":"event"}',
    '{"level":"info","message":"Refused","tags":{"errorType":"network"},"contexts":{"Request Data":{"id":1}}}',
    `{"type":"attachment","length":${Buffer.byteLength(curl)},"filename":"curl.txt"}`,
    curl,
  ].join('\n');
  expect(readReport(envelope)).toMatchObject({
    message: 'Refused',
    tags: { errorType: 'network' },
    contexts: { 'Request Data': { id: 1 } },
    attachments: [{ filename: 'curl.txt', data: curl }],
  });
  expect(readReport('{}\n{"type":"session"}\n{"sid":"1"}\n')).toBeUndefined();
});
