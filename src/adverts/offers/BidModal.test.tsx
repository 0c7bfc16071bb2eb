import { fireEvent, screen, waitFor } from '@testing-library/react';
import { render } from '@/testing/render';
import { BidModal } from './BidModal';

const field = () => screen.getByPlaceholderText<HTMLInputElement>('Propuneți prețul');
const type = (text: string) => {
  fireEvent.change(field(), { target: { value: text } });
  return field().value;
};

test('an offer takes a number in the chosen currency, and starts again from nothing', () => {
  const onSubmitPrice = jest.fn();
  render(
    <BidModal
      modalVisibility
      setModalVisibility={() => {}}
      defaultCurrency="usd"
      onSubmitPrice={onSubmitPrice}
    />,
  );
  const send = screen.getByRole('button', { name: 'Trimiteți propunerea' });
  expect(screen.getByRole('radio', { name: '$', checked: true })).toBeTruthy();
  fireEvent.click(send);

  expect(['0', '12a', ' ', '123456789'].map(type)).toEqual(['', '', '', '']);
  expect(type('150')).toBe('150');
  expect(type('150x')).toBe('150');
  fireEvent.click(screen.getByRole('radio', { name: '€' }));
  fireEvent.click(send);
  expect(onSubmitPrice.mock.calls).toEqual([[{ amount: '150', currency: 'eur' }]]);
  expect(field().value).toBe('');

  type('  ');
  fireEvent.click(send);
  expect(onSubmitPrice).toHaveBeenCalledTimes(1);
  expect(screen.getByRole('radio', { name: '€', checked: true })).toBeTruthy();
});

test('an amount that did not arrive comes back, unless another was typed meanwhile', async () => {
  let answer: (isSent: boolean) => void = () => {};
  const onSubmitPrice = () => new Promise<boolean>((resolve) => (answer = resolve));
  render(<BidModal modalVisibility setModalVisibility={() => {}} onSubmitPrice={onSubmitPrice} />);
  const send = () => fireEvent.click(screen.getByRole('button', { name: 'Trimiteți propunerea' }));

  type('150');
  send();
  expect(field().value).toBe('');
  answer(false);
  await waitFor(() => expect(field().value).toBe('150'));

  send();
  type('170');
  answer(false);
  await new Promise((resolve) => setTimeout(resolve));
  expect(field().value).toBe('170');
});
