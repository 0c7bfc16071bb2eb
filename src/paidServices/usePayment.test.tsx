/*
 * Runs `usePayment` in a bare component whose `payment` variable hands the hook's result to the
 * test. The request succeeds but `onPaid` throws, and `next` must still run.
 */
import { act } from '@testing-library/react';
import { render } from '@/testing/render';
import { usePayment } from './usePayment';

jest.mock('@/hooks/useLeaveScreen', () => ({
  useLeaveScreen: () => (next: () => void) => {
    next();
    return true;
  },
}));

let payment: ReturnType<typeof usePayment>;

function Screen() {
  payment = usePayment();
  return null;
}

it('leads on from a payment whose event fails: its button would take the money again', async () => {
  render(<Screen />);

  const next = jest.fn();
  await act(async () => {
    const paying = payment.pay({
      service: 'label',
      adIds: ['1'],
      send: async () => ({}),
      findPaid: async () => [],
      news: 'republication_activate',
      onPaid: () => {
        throw new Error('odd advert');
      },
      next,
    });
    // `pay` leads on in a `finally`, so the error still reaches the caller.
    await expect(paying).rejects.toThrow('odd advert');
  });
  expect(next).toHaveBeenCalledTimes(1);
});
