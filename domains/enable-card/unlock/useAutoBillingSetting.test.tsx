import { act, screen, waitFor } from '@testing-library/react-native';
import { watchSettingsSagas } from '@/sagas/settings/settingsSagas';
import { purchaseUnlockFlow } from '@/sagas/spend/purchaseUnlockFlow';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { toast } from '@/shared/device/toast';
import { CountryCode } from '@/shared/domain/country';
import type { CustomerSpend } from '@/shared/domain/customerRecords';
import { fetchAllUserSettings } from '@/state/settings/actions';
import { makeCustomerDetails } from '@/testing/fixtures';
import { render } from '@/testing/render';
import { Button } from '@/ui/controls/Button';
import { useRetailerUnlock } from './useRetailerUnlock';

const showError = jest.spyOn(toast, 'error').mockImplementation();

const Enable = () => <Button title="Enable" onPress={useRetailerUnlock({ isNewECJ: true }).unlock} />;

test('no card is enabled before it is known whether payments are to be collected automatically', async () => {
  const answers = [{ status: 500 }, { status: 500 }];
  const data = [{ settingName: 'AUTO_BILLING_ENABLED', value: 'true' }];
  const { user, until, requests } = await render(<Enable />, {
    sagas: [watchSettingsSagas, purchaseUnlockFlow],
    state: {
      app: { country: CountryCode.US },
      flags: { [BooleanFlag.AUTOBILLING_MASTER_TOGGLE]: true },
      customer: {
        customerDetails: makeCustomerDetails(),
        customerSpend: { hasActivePaymentCard: true } as CustomerSpend,
      },
      spend: { purchaseUnlockMethod: 'BNPL', purchaseUnlockChannel: 'ONLINE' },
    },
    answers: {
      'GET /customer-api/v3/setting': () => answers.pop() ?? { data },
      'other calls': { data: { data: {} } },
    },
  });
  const unlocks = () => requests.filter(({ method }) => method === 'POST').map(({ body }) => body);
  await act(() => until(fetchAllUserSettings.error));
  expect(showError).not.toHaveBeenCalled();
  await user.press(screen.getByRole('button'));
  await waitFor(() => expect(showError).toHaveBeenCalledTimes(1));
  await user.press(screen.getByRole('button'));
  await act(() => until(fetchAllUserSettings.success));
  expect(unlocks()).toEqual([]);
  await user.press(screen.getByRole('button'));
  expect(unlocks()).toMatchObject([{ signatures: [{ agreementType: 'US_CPA', version: '2.0.0' }] }]);
});
