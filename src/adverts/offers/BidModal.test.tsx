/*
 * Types into the offer window and checks what the field keeps, what is sent, and what returns when
 * sending fails. The setter of the visibility does nothing and the window stays open, so the field
 * can still be read after an offer.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { render } from '@/testing/render';
import { BidModal } from './BidModal';

const field = () => screen.getByPlaceholderText<HTMLInputElement>('Propuneți prețul');
/**
 * Gives back what the field holds afterwards, which differs from the typed text when that is
 * refused or shortened.
 */
const type = (text: string) => {
  fireEvent.change(field(), { target: { value: text } });
  return field().value;
};

test('an offer takes a number in the chosen currency, and clears the field when sent', () => {
  const onSubmitPrice = jest.fn();
  render(
    <BidModal
      name="7"
      modalVisibility
      setModalVisibility={() => {}}
      defaultCurrency="usd"
      onSubmitPrice={onSubmitPrice}
    />,
  );
  const send = screen.getByRole('button', { name: 'Trimiteți propunerea' });
  expect(screen.getByRole('radio', { name: '$', checked: true })).toBeTruthy();
  // Nothing is typed yet, so this click must not send; the single call expected below covers it.
  fireEvent.click(send);

  expect(['0', 'a', ' ', '123456789'].map(type)).toEqual(['', '', '', '']);
  expect(type('5.500 lei')).toBe('5.500 ');
  // Nine digits are refused and the earlier amount stays, now without its separator.
  expect(type('123456789')).toBe('5500');
  expect(type('5500,99')).toBe('5500,99');
  fireEvent.click(screen.getByRole('radio', { name: '€' }));
  fireEvent.click(send);
  // The decimals of `5500,99` stay in the field but aren't sent.
  expect(onSubmitPrice.mock.calls).toEqual([[{ amount: '5500', currency: 'eur' }]]);
  expect(field().value).toBe('');

  type('  ');
  fireEvent.click(send);
  expect(onSubmitPrice).toHaveBeenCalledTimes(1);
  expect(screen.getByRole('radio', { name: '€', checked: true })).toBeTruthy();
});

test('an amount that could not be sent returns to the field, unless another was typed meanwhile', async () => {
  let answer: (isSent: boolean) => void = () => {};
  // A promise runs its executor at once, so `answer` belongs to the latest offer as soon as it is
  // sent.
  const onSubmitPrice = () => new Promise<boolean>((resolve) => (answer = resolve));
  render(<BidModal name="7" modalVisibility setModalVisibility={() => {}} onSubmitPrice={onSubmitPrice} />);
  const send = () => fireEvent.click(screen.getByRole('button', { name: 'Trimiteți propunerea' }));

  type('150');
  send();
  expect(field().value).toBe('');
  await act(async () => answer(false));
  expect(field().value).toBe('150');

  send();
  type('170');
  await act(async () => answer(false));
  expect(field().value).toBe('170');
});
