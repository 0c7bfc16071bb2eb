/*
 * Runs the hook behind the stop sheet with a mocked server, on which advert 7 has an active Plus
 * package. The tests follow a confirmation through the queue and look at what changes afterwards:
 * the form state, the call of `onStopped`, the alert and the request itself.
 */
import { act, waitFor } from '@testing-library/react';
import { initialCreationVars } from '@/config/adForm';
import { Ad_ProductState, PackageAlias } from '@/config/schemaTypes';
import { showAlert } from '@/platform/alert';
import { setAdFormVars } from '@/state/adForm';
import { render } from '@/testing/render';
import { signInAs } from '@/testing/signInAs';
import type { AdPackage } from './packageList';
import { usePackagesConfirmModal } from './usePackagesConfirmModal';

jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));
const mockStop = jest.fn(async () => ({ data: { stopPackage: { id: '7' } } }));
jest.mock('@/graphql/api', () => ({
  api: { ad_packages: { StopPackage: () => ({ mutate: mockStop }) } },
}));
jest.mock('../fetchAdverts', () => ({
  fetchAdverts: async () => [
    { package: { name: 'PACKAGE_ALIAS_PLUS', state: 'AD_PRODUCT_STATE_ACTIVE', renewAutomatically: true } },
  ],
}));
// another page of the form lies above it
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  // `onStopped` has to run even though the screen isn't focused, or the form would still hold the
  // stopped package.
  useIsFocused: () => false,
}));

const { AdProductStateActive } = Ad_ProductState;

type SheetProps = { shown: { confirm?: () => void }; onStopped: () => void; alias?: PackageAlias };

/**
 * Hands the latest `onConfirm` out through `shown`, so that a test can press without any buttons.
 */
function Sheet({ shown, onStopped, alias = PackageAlias.PackageAliasPlus }: SheetProps) {
  const primarySelectedPackage = { alias } as AdPackage;
  const options = { adId: '7', renew: true, setModalVisibility: () => {}, onStopped, primarySelectedPackage };
  shown.confirm = usePackagesConfirmModal(options).onConfirm;
  return null;
}

/**
 * Puts an advert with an active Plus package into the form, the state that stopping should clear
 * or leave alone.
 */
const edit = (editAdId: string) =>
  setAdFormVars({
    ...initialCreationVars,
    edit: { ...initialCreationVars.edit, editAdId },
    selectedPackage: { state: AdProductStateActive, alias: PackageAlias.PackageAliasPlus, renew: true },
  });

it.each([
  ['its advert', '7', null],
  ['no other one that is in the form by then', '8', AdProductStateActive],
])('a package that is given up is gone from %s', async (_, editedThen, state) => {
  signInAs({ id: 'ana' });
  const onStopped = jest.fn();
  const shown: { confirm?: () => void } = {};
  edit('7');
  render(<Sheet shown={shown} onStopped={onStopped} />);
  // The form switches adverts right after the press, before the answer arrives. With "8" the ids
  // no longer match when the stop is done, so the package in the form stays active; with "7" it
  // goes back to the initial one.
  act(() => {
    shown.confirm?.();
    edit(editedThen);
  });
  await waitFor(() => expect(onStopped).toHaveBeenCalledTimes(1));
  expect(setAdFormVars().selectedPackage.state).toBe(state);
});

it('doesn’t stop another package that was bought after the sheet was opened', async () => {
  signInAs({ id: 'ana' });
  jest.clearAllMocks();
  const shown: { confirm?: () => void } = {};
  // The sheet was opened for Lite while the server reports Plus, so the check before sending
  // refuses.
  render(<Sheet shown={shown} onStopped={() => {}} alias={PackageAlias.PackageAliasLite} />);
  act(() => shown.confirm?.());
  await waitFor(() => expect(showAlert).toHaveBeenCalled());
  expect(jest.mocked(showAlert).mock.calls[0]?.[0]).toBe('Pachetul de promovare Lite a expirat');
  expect(mockStop).not.toHaveBeenCalled();
});
