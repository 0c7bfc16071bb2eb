/*
 * Submits the package form from a bare hook, with no check box rendered to enforce its own rule.
 * The same form is refused first and goes through once the agreement is set.
 */
import { act, renderHook } from '@testing-library/react';
import { usePackageForm } from '@/paidServices/packages/usePackageForm';
import { consentResolver } from './consentResolver';

it('asks for consent while no field of the form is drawn', async () => {
  const { result } = renderHook(() => usePackageForm(consentResolver('Acceptați regulile')));
  const publish = jest.fn();
  await act(() => result.current.handleSubmit(publish)());
  expect(publish).not.toHaveBeenCalled();

  act(() => result.current.setValue('agreement', true));
  await act(() => result.current.handleSubmit(publish)());
  expect(publish).toHaveBeenCalled();
});
