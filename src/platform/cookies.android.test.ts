const mockClear = jest.fn((callback: () => void) => callback());
// what the test's transformer makes of `react-native`
jest.mock('react-native-web/dist/index', () => ({
  Networking: { clearCookies: (callback: () => void) => mockClear(callback) },
}));

// by its full name: tests resolve to the browser's file otherwise
const { clearCookies, keepCookies } = jest.requireActual<typeof import('./cookies')>('./cookies.ts');

it('clears the cookies only after the last open web page has closed', async () => {
  const [closeFirst, closeSecond] = [keepCookies(), keepCookies()];
  await clearCookies();
  closeFirst();
  expect(mockClear).not.toHaveBeenCalled();
  closeSecond();
  expect(mockClear).toHaveBeenCalledTimes(1);

  keepCookies()();
  expect(mockClear).toHaveBeenCalledTimes(1);
});
