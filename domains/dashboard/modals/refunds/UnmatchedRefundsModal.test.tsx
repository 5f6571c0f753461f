import { act, screen, waitFor } from '@testing-library/react-native';
import { View } from 'react-native';
import { watchCustomerSagas } from '@/sagas/customer/customerSagas';
import { fetchUnmatchedRefunds } from '@/state/customer/actions';
import { render } from '@/testing/render';
import { signInAs } from '@/testing/sandboxAnswers';
import { UnmatchedRefundsModal } from './UnmatchedRefundsModal';

const SEND = 'POST /customer-api/returns';
const onClose = jest.fn();
beforeEach(() => onClose.mockClear());

/** Opens the dialog. Two of the refunds may belong to the purchase at Alder & Wren, and one belongs to no purchase. */
async function open() {
  const person = signInAs('rosa@varbo.example');
  const app = await render(<View />, { sagas: [watchCustomerSagas], ...person });
  await act(async () => void (await app.carryOut(fetchUnmatchedRefunds.start(), fetchUnmatchedRefunds)));
  const refunds = app.getState().customer.unmatchedRefunds ?? [];
  await app.rerender(<UnmatchedRefundsModal refunds={refunds} onClose={onClose} />);

  /** Waits first: a faster press would count as the second half of a double tap. */
  const press = async (name: string) => {
    await act(() => new Promise((resolve) => setTimeout(resolve, 450)));
    await app.user.press(screen.getByRole('button', { name }));
  };
  const choose = async (shop: RegExp) => {
    await app.user.press(screen.getByRole('radio', { name: shop }));
    await press('Next');
  };
  return { ...app, press, choose, ...person };
}

const seeTitle = (title: string) =>
  waitFor(() => expect(screen.getByRole('heading')).toHaveTextContent(title));

test('a refund is skipped while no purchase is left for it, and returns if the customer steps back', async () => {
  const { press, choose, sandbox, customer } = await open();
  await seeTitle('Fellside Kit return £45.00');
  await choose(/Alder/);
  await seeTitle('Stridewell return £12.50');
  await press('Previous');
  await seeTitle('Fellside Kit return £45.00');
  expect(screen.getByRole('radio', { name: /Alder/ })).toBeChecked();

  await choose(/Fellside/);
  await seeTitle('Alder & Wren return £60.00');
  await choose(/Alder/);
  await choose(/Stridewell/);
  await seeTitle('Returns £117.50');
  await press('Do it');
  await waitFor(() => expect(onClose).toHaveBeenCalledTimes(1));
  expect(sandbox.state.customers[customer.id]?.returns.map(({ retailerName }) => retailerName)).toEqual([
    'Oakhollow',
  ]);
});

test.each([
  ['was refused', { status: 500 }, true],
  ['was carried out without an answer', { loseAnswer: true }, false],
])('after a request that %s the dialog closes only if the choices were saved', async (_, fault, isOpen) => {
  const { press, choose, sandbox, requests } = await open();
  await choose(/Alder/);
  await choose(/Stridewell/);
  sandbox.state.faults.push({ call: SEND, times: 1, ...fault });
  await press('Do it');
  if (isOpen) {
    await seeTitle('Returns £57.50');
    expect(onClose).not.toHaveBeenCalled();
    await press('Do it');
  }
  await waitFor(() => expect(onClose).toHaveBeenCalledTimes(1));
  expect(requests.filter(({ method }) => method === 'POST')).toHaveLength(isOpen ? 2 : 1);
});

test('the second tap of a double tap confirms nothing', async () => {
  const { choose, user, requests } = await open();
  await choose(/Alder/);
  await choose(/Stridewell/);
  await user.press(screen.getByRole('button', { name: 'Do it' }));
  expect(requests.filter(({ method }) => method === 'POST')).toEqual([]);
});
