import { act, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import type { CustomerSpend } from '@/shared/domain/customerRecords';
import { render } from '@/testing/render';
import { SlotAnimatedCurrency } from './SlotAnimatedCurrency';

const HEIGHT = 40;
const state = { customer: { customerSpend: { currency: 'GBP' } as CustomerSpend } };

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());
const pass = (time: number) => act(async () => jest.advanceTimersByTime(time));

const amountWith = (props: Partial<ComponentProps<typeof SlotAnimatedCurrency>>) => (
  <SlotAnimatedCurrency height={HEIGHT} heightDecimal={HEIGHT} {...props} />
);

/** The digits in their windows, as an eye sees them. */
const seen = () =>
  screen
    .queryAllByText(/^9 8/, { includeHiddenElements: true })
    .map(({ parent }) => {
      const moved = parent?.props.jestAnimatedStyle.value.transform[0].translateY;
      return 9 + Number.parseFloat(moved) / 10;
    })
    .join('');

test.each([
  [1234.5, true, '123450', '£1,234.50'],
  [0, true, '000', '£0.00'],
  [9.5, false, '10', '£10'],
  [-3, true, '', '-£3.00'],
  [undefined, true, '', ''],
])('amount %s shows the right digits and is read as one text', async (value, showDecimal, digits, text) => {
  await render(amountWith({ value, initialValue: value, showDecimal }), { state });
  expect(seen()).toBe(digits);
  expect(screen.queryAllByText(/./).map(({ props }) => props.children)).toEqual(text ? [text] : []);
});

test('a new amount rolls into place after a moment, and its owner hears once it has come to rest', async () => {
  const onValueRendered = jest.fn();
  const roll = { initialValue: 5, animationDuration: 800, onValueRendered };
  const { rerender, unmount } = await render(amountWith({ ...roll, value: 12.5 }), { state });
  expect(screen.getByText('£12.50')).toBeVisible();
  await pass(699);
  expect(seen()).toBe('500');
  await pass(1);
  await pass(400);
  expect(seen()).not.toBe('1250');
  expect(onValueRendered).not.toHaveBeenCalled();
  await pass(500);
  expect(seen()).toBe('1250');
  expect(onValueRendered).toHaveBeenCalledTimes(1);

  // Another `initialValue` alone is no reason to roll again.
  await rerender(amountWith({ ...roll, initialValue: 12.5, value: 12.5 }));
  await pass(2000);
  expect(onValueRendered).toHaveBeenCalledTimes(1);

  await rerender(amountWith({ ...roll, initialValue: 12.5, value: 20 }));
  await unmount();
  await pass(2000);
  expect(onValueRendered).toHaveBeenCalledTimes(2);
});

test('an older amount never shows again after a newer one', async () => {
  const at = (value: number) => amountWith({ value, initialValue: value, animationDuration: 0 });
  const { rerender } = await render(at(600), { state });
  await pass(300);
  await rerender(at(540));
  for (const time of [0, 400, 100, 500]) {
    await pass(time);
    expect(seen()).toBe('54000');
  }
});
