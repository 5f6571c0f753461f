import { screen } from '@testing-library/react-native';
import { clearJournal, told } from '@/platform/journal';
import { initMixpanel } from '@/services/analytics';
import type { CustomerSpend } from '@/shared/domain/customerRecords';
import { render } from '@/testing/render';
import { SpendLimitIncreaseModal } from './SpendLimitIncreaseModal';

beforeAll(() => initMixpanel(undefined, 'token'));
beforeEach(clearJournal);

test.each([
  [900, '$900', 'Shop Now', 'continue'],
  [900.5, '$900.50', 'Close', 'close'],
])('a new limit of %d is shown as %s; "%s" closes it', async (newAvailableSpend, amount, button, event) => {
  const onClose = jest.fn();
  const { user } = await render(
    <SpendLimitIncreaseModal newAvailableSpend={newAvailableSpend} onClose={onClose} />,
    { state: { customer: { customerSpend: { currency: 'USD' } as CustomerSpend } } },
  );
  expect(screen.getByText(amount)).toBeVisible();
  await user.press(screen.getByRole('button', { name: button }));
  expect(onClose).toHaveBeenCalledTimes(1);
  const name = 'storefront_spend_limit_increased';
  expect(told('analytics', 'track').filter(([each]) => String(each).startsWith(name))).toEqual([
    [name, { event_type: 'modal_view', sub_feature: 'open_banking', screen_name: 'storefront' }],
    [
      `${name}_${event}`,
      {
        event_type: 'button_tap',
        screen_name: 'storefront',
        modal_name: name,
        ...(event === 'continue' && { button_text: 'Shop Now' }),
      },
    ],
  ]);
});
