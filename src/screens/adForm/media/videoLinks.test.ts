/*
 * Checks which links readVideoLink accepts and in what form it keeps them, and that playerAddress
 * gives each site its own kind of address. The rows vary spaces, extra parameters and link styles.
 */
import { playerAddress, readVideoLink } from './videoLinks';

const watch = (id: string) => `https://www.youtube.com/watch?v=${id}`;

test.each([
  ['https://youtu.be/aqz-KE-bpKQ?t=12', watch('aqz-KE-bpKQ')],
  ['  https://youtu.be/vGJTaP6anOU ', watch('vGJTaP6anOU')],
  ['https://www.youtube.com/embed/vGJTaP6anOU', watch('vGJTaP6anOU')],
  ['https://www.youtube.com/watch?v=vGJTaP6anOU&list=PL1', watch('vGJTaP6anOU')],
  ['https://m.youtube.com/watch?app=desktop&v=aqz-KE-bpKQ', watch('aqz-KE-bpKQ')],
  ['https://vimeo.com/76979871', 'https://vimeo.com/76979871'],
  ['https://vimeo.com/76979', undefined],
  ['https://www.vimeo.com/76979871', watch('76979871')],
  ['https://www.youtube.com/shorts/aqz-KE-bpKQ', undefined],
  ['https://youtu.be/"><script>alert(1)</script>', watch('%22%3E%3Cscript%3Ealert(1)%3C%2Fscript%3E')],
  ['un text oarecare', undefined],
])('%s is kept as %s', (link, kept) => {
  // For a refused link the optional chaining gives undefined, so such rows expect undefined.
  expect(readVideoLink(link)?.video_url).toBe(kept);
});

test('each site has its player', () => {
  // Only the end of the address is compared, which leaves its host open.
  expect(playerAddress(watch('aqz-KE-bpKQ'))).toMatch(/\/embed\/aqz-KE-bpKQ$/);
  expect(playerAddress('https://vimeo.com/76979871')).toMatch(/\/video\/76979871$/);
});
