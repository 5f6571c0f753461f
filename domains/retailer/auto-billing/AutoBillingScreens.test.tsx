import { screen } from '@testing-library/react-native';
import { useState } from 'react';
import type { CustomerPlan } from '@/shared/domain/customerRecords';
import { render } from '@/testing/render';
import { AutoBillingScreenV1 } from './AutoBillingScreenV1';
import { AutoBillingScreenV2 } from './AutoBillingScreenV2';

function Choice() {
  const [activeTab, setActiveTab] = useState({ enable: true, disable: false });
  return <AutoBillingScreenV2 isVarboAnywhere={false} activeTab={activeTab} setActiveTab={setActiveTab} />;
}

test('each choice about auto billing is explained', async () => {
  const { user, navigation } = await render(<Choice />);
  await user.press(screen.getByText('Learn more'));
  expect(screen.getByRole('heading', { name: /^How do instalment payments work/ })).toBeOnTheScreen();
  await user.press(screen.getByRole('button', { name: 'Got it' }));
  await user.press(await screen.findByText('Auto Billing terms'));
  expect(navigation.navigate).toHaveBeenCalledWith('AutoBillingTerms', { isVarboAnywhere: false });

  await user.press(screen.getByRole('button', { name: /^Disable for all new purchases/ }));
  expect(screen.getByText(/^Note: Late repayments/)).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: /^Enable for all/ })).not.toBeSelected();
});

test('the explanation takes the share of the first payment from the plan of the customer', async () => {
  await render(<AutoBillingScreenV1 isVarboAnywhere={false} />, {
    state: { customer: { customerPlan: { firstInstalmentFraction: 0.5 } as CustomerPlan } },
  });
  expect(screen.getByText(/your first payment \(50%\)/)).toBeOnTheScreen();
});
