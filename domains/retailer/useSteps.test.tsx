import { act, screen, waitFor } from '@testing-library/react-native';
import { watchSettingsSagas } from '@/sagas/settings/settingsSagas';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { CountryCode } from '@/shared/domain/country';
import { fetchAllUserSettings } from '@/state/settings/actions';
import { render } from '@/testing/render';
import { Button } from '@/ui/controls/Button';
import { StyledText } from '@/ui/text/StyledText';
import { useSteps } from './useSteps';

function Steps() {
  const { SUB_SCREENS, step, goOn, isWaiting, activeTab } = useSteps({
    isVarboAnywhere: false,
    unlockActive: false,
  });
  const name = Object.entries(SUB_SCREENS).find(([, number]) => number === step)?.[0];
  return (
    <>
      <StyledText>{`${name}, ${activeTab.enable ? 'yes' : 'no'}`}</StyledText>
      <Button title="Continue" onPress={goOn} disabled={isWaiting} />
    </>
  );
}

const said = (value: string, modifiedDate?: string) => [
  { settingName: 'AUTO_BILLING_ENABLED', value, modifiedDate },
];

test.each([
  ['was switched off by the customer', said('false', '2026-01-01T00:00:00Z'), 'ENABLE_CARD, no'],
  ['was never set', [], 'AUTO_BILLING, yes'],
  ['is off by default', said('false'), 'AUTO_BILLING, no'],
])('Continue waits until it is known that auto billing %s', async (_, data, next) => {
  const answers = [{ status: 500 }, { data }];
  const { user, until } = await render(<Steps />, {
    sagas: [watchSettingsSagas],
    state: {
      app: { country: CountryCode.US },
      flags: { [BooleanFlag.AUTOBILLING_MASTER_TOGGLE]: true },
      spend: { purchaseUnlockMethod: 'BNPL' },
    },
    answers: { 'GET /customer-api/v3/setting': () => answers.shift() ?? { data } },
  });
  const goOn = async () => {
    await waitFor(() => expect(screen.getByRole('button')).toBeEnabled());
    await user.press(screen.getByRole('button'));
  };
  await act(() => until(fetchAllUserSettings.error));
  await goOn();
  expect(screen.getByText(/^HOW_TO_PAY/)).toBeVisible();
  await act(() => until(fetchAllUserSettings.success));
  await goOn();
  expect(screen.getByText(next)).toBeVisible();
});
