import { listOptions } from './options';

const options = (amount: number, popular: number) =>
  Array.from({ length: amount }, (_, id) => ({
    id,
    isTop: id < popular,
    title: { translated: `Opțiunea ${id}` },
  }));

it.each([
  ['ten options', options(10, 3), '', [3, 7], false, false],
  ['eleven options', options(11, 3), '', [3, 8], true, true],
  ['only popular ones', options(11, 11), '', [11, 0], true, false],
  ['popular ones found', options(11, 3), 'OPȚIUNEA 2', [1, 0], true, false],
  ['nothing found', options(11, 3), 'x', [0, 0], true, false],
  ['one without a title', [...options(10, 3), { id: 11, title: null }], '', [3, 7], true, true],
])('%s', (_, offered, searchText, [popular, others], isSearchable, isTitled) => {
  const listed = listOptions(offered, searchText);
  expect([listed.popular.length, listed.others.length]).toEqual([popular, others]);
  expect(listed).toMatchObject({ isSearchable, isTitled });
});
