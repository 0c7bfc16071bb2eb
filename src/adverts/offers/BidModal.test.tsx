import { fireEvent, screen } from '@testing-library/react';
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
