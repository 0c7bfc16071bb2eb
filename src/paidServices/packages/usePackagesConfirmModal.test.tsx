import { act, waitFor } from '@testing-library/react';
import { initialCreationVars } from '@/config/adForm';
import { Ad_ProductState, PackageAlias } from '@/config/schemaTypes';
import { setAdFormVars } from '@/state/adForm';
import { render } from '@/testing/render';
import { signInAs } from '@/testing/signInAs';
import { usePackagesConfirmModal } from './usePackagesConfirmModal';

jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/graphql/api', () => {
  const mutate = async () => ({ data: { stopPackage: { id: '7' } } });
  return { api: { ad_packages: { StopPackage: () => ({ mutate }) } } };
});
// another page of the form lies above it
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => false,
}));

const { AdProductStateActive } = Ad_ProductState;

function Sheet({ shown, onStopped }: { shown: { confirm?: () => void }; onStopped: () => void }) {
  const options = { adId: '7', renew: true, setModalVisibility: () => {}, onStopped };
  shown.confirm = usePackagesConfirmModal(options).onConfirm;
  return null;
}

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
  act(() => {
    shown.confirm?.();
    edit(editedThen);
  });
  await waitFor(() => expect(onStopped).toHaveBeenCalledTimes(1));
  expect(setAdFormVars().selectedPackage.state).toBe(state);
});
