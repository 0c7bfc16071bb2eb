const mockClear = jest.fn((callback: () => void) => callback());
// what the test's transformer makes of `react-native`
jest.mock('react-native-web/dist/index', () => ({
  Networking: { clearCookies: (callback: () => void) => mockClear(callback) },
}));

// by its whole name: without the ending it would be the browser's
const { clearCookies, keepCookies } = jest.requireActual<typeof import('./cookies')>('./cookies.ts');

it('takes no cookies from an open web page, but does so once the last one has closed', async () => {
  const [closeFirst, closeSecond] = [keepCookies(), keepCookies()];
  await clearCookies();
  closeFirst();
  expect(mockClear).not.toHaveBeenCalled();
  closeSecond();
  expect(mockClear).toHaveBeenCalledTimes(1);

  keepCookies()();
  expect(mockClear).toHaveBeenCalledTimes(1);
});
