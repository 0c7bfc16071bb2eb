/*
 * Tests how lazy parts load, fail and recover, with the loader replaced by one that each test
 * controls. The failing test comes first and leaves nothing loaded, which the second needs for its
 * empty start; the second ends with the parts loaded.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { NETWORK_FAILED } from '@/platform/fetch';
import { type LazyParts, setLazyPartsLoader } from '@/platform/lazyParts';
import { lazyPart, type PlaceholderProps } from './lazyPart';

/**
 * Has no placeholder, so it must never start the download itself.
 */
const Badge = lazyPart('BadgeComponent');
/**
 * The placeholder prints its state as text and retries on a click, so the tests can read and drive
 * it.
 */
const Search = lazyPart('AutocompleteModal', ({ error, retry }: PlaceholderProps) => (
  <button type="button" onClick={retry}>
    {error?.message ?? 'awaited'}
  </button>
));

const search = { visibility: true, setVisibility() {}, filtersAction() {} };

it('distinguishes a part that throws from a failed download', async () => {
  const log = jest.spyOn(console, 'error').mockImplementation();
  const broken = new TypeError('init is not a function');
  setLazyPartsLoader(() => Promise.reject(broken));

  const { container } = render(<Search {...search} />);
  // An empty async act lets the rejected promise settle and React render the error.
  await act(async () => {});
  expect(container.textContent).toBe('init is not a function');
  expect(log).toHaveBeenCalledWith(broken);
  log.mockRestore();
});

it('loads only for a part with a placeholder, can retry, and then renders all parts', async () => {
  // The first call fails under the name AsyncRequireError, which is to be shown as a network
  // failure, unlike the TypeError above. Later calls succeed.
  const load = jest
    .fn()
    .mockRejectedValueOnce(Object.assign(new Error('script failed'), { name: 'AsyncRequireError' }))
    .mockResolvedValue({
      BadgeComponent: () => 'badge',
      AutocompleteModal: () => 'search',
    } as unknown as LazyParts);
  setLazyPartsLoader(load);

  const { rerender, container } = render(<Badge counter={1} />);
  expect(load).not.toHaveBeenCalled();
  expect(container.textContent).toBe('');

  const both = (
    <>
      <Badge counter={1} />
      <Search {...search} />
    </>
  );
  // Search has a placeholder, so mounting it starts the loading for both.
  rerender(both);
  expect(container.textContent).toBe('awaited');
  await act(async () => {});
  expect(container.textContent).toBe(NETWORK_FAILED);

  await act(async () => fireEvent.click(screen.getByRole('button')));
  // Badge appears too, though only Search asked for the retry: both wait for the same loaded
  // parts.
  expect(container.textContent).toBe('badgesearch');
});
