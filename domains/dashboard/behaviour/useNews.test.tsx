import { act, screen } from '@testing-library/react-native';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { toast } from '@/shared/device/toast';
import { CountryCode } from '@/shared/domain/country';
import * as navigation from '@/shared/navigation/navigation';
import { sendCustomerSignatureDetails } from '@/state/spend/agreements/actions';
import { render } from '@/testing/render';
import { useNews } from './useNews';

const { GB, IE, US } = CountryCode;
const navigate = jest.spyOn(navigation, 'navigate').mockImplementation();
beforeEach(() => navigate.mockClear());

function News() {
  useNews();
  return null;
}

test.each([
  [GB, true, ['OpenBankingConnectAccount']],
  [US, true, ['PlaidStart']],
  [IE, true, undefined],
  [GB, false, undefined],
])('in country %s (flag: %s) a notification about open banking opens %j', async (country, isOn, target) => {
  const state = { app: { country }, flags: { [BooleanFlag.OPEN_BANKING_V2]: isOn } };
  const app = await render(<News />, { state, params: { openBanking: true } });
  expect(navigate.mock.calls).toEqual(target ? [target] : []);
  // Otherwise the next notification that asks for open banking would change no param, and open nothing.
  expect(app.navigation.setParams).toHaveBeenCalledWith({ openBanking: false });
});

test.each([
  [GB, 600, 'a screen'],
  [IE, 600, 'a screen'],
  [US, 600, 'a dialog'],
  [US, 0, 'nothing'],
  [GB, Number.NaN, 'nothing'],
])('in country %s a new limit of %d opens %s', async (country, newAvailableSpend, opened) => {
  await render(<News />, { state: { app: { country } }, params: { newAvailableSpend } });
  expect(screen.queryByText(/600/) !== null).toBe(opened === 'a dialog');
  expect(navigate.mock.calls).toEqual(
    opened === 'a screen' ? [['OpenBankingCreditIncreased', { newAvailableSpend: 600 }]] : [],
  );
});

test('as soon as their signature has been sent, the customer is told that they can snooze', async () => {
  const tell = jest.spyOn(toast, 'success');
  const { dispatch, navigation: own } = await render(<News />, { params: { isSnoozeUnlocked: true } });
  expect(tell).not.toHaveBeenCalled();
  await act(async () => {
    dispatch(sendCustomerSignatureDetails.start({ signatureData: {} as never }));
    dispatch(sendCustomerSignatureDetails.success());
  });
  expect(tell).toHaveBeenCalledWith("You're ready to snooze");
  expect(own.setParams).toHaveBeenCalledWith({ isSnoozeUnlocked: false });
});
