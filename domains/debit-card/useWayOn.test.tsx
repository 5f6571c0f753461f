import { screen } from '@testing-library/react-native';
import { BooleanFlag } from '@/services/flags/flagKeys';
import type { CustomerDetails, CustomerPlan, CustomerSpend } from '@/shared/domain/customerRecords';
import { destinations } from '@/shared/navigation/destinations';
import * as navigation from '@/shared/navigation/navigation';
import { RouteNames } from '@/shared/navigation/routeNames';
import type { Target } from '@/shared/navigation/routeParams';
import { ActiveRouter } from '@/state/auth/types';
import { render } from '@/testing/render';
import { AddDebitCardSuccessModal } from './AddDebitCardSuccessModal';
import { AddDebitCardSuccessScreen } from './AddDebitCardSuccessScreen';

const navigate = jest.spyOn(navigation, 'navigate').mockImplementation();
beforeEach(() => navigate.mockClear());

interface Customer {
  isGuest?: boolean;
  hasTasks?: boolean;
  isPlanMissing?: boolean;
  isExpress?: boolean;
  isAnywhere?: boolean;
  navigatedFrom?: string;
  customerHasLinkedCard?: boolean;
}

/** The app's state for a customer who has looked at a shop before. */
const stateOf = ({
  isGuest = false,
  hasTasks = false,
  isPlanMissing = false,
  isExpress = false,
  isAnywhere = false,
}: Customer) => ({
  auth: { activeRouter: isGuest ? ActiveRouter.GUEST : ActiveRouter.APP },
  card: { cardSuccessfullyAdded: true },
  customer: {
    customerSpend: { hasActivePaymentCard: true } as CustomerSpend,
    customerPlan: isPlanMissing ? undefined : ({ idvRequired: hasTasks } as CustomerPlan),
    customerDetails: { emailVerificationRequired: hasTasks } as CustomerDetails,
  },
  flags: { [BooleanFlag.VARBO_EXPRESS_ENABLED]: isExpress },
  settings: { isVarboAnywhere: isAnywhere },
  spendPersist: { currentRetailer: { id: 1112, departmentId: 2 } },
});

const sameShop = { retailerId: 1112, departmentId: 2, isVarboAnywhere: false };
const shop = { navigatedFrom: RouteNames.RETAILER_ANYWHERE };

test.each<[string, Customer, Target | undefined]>([
  ['verifies an e-mail address first', { hasTasks: true, ...shop }, destinations.emailVerification],
  ['verifies an e-mail as a guest', { hasTasks: true, isGuest: true }, [RouteNames.SEND_EMAIL_VERIFICATION]],
  ['goes back to pay', { navigatedFrom: RouteNames.PAYMENT_DETAILS }, destinations.purchases],
  ['shops on', shop, [RouteNames.ECJ_STACK, { screen: RouteNames.RETAILER_ANYWHERE, params: sameShop }]],
  ['shops on anywhere', { ...shop, isAnywhere: true }, destinations.anywhere],
  ['is told that all is done', {}, destinations.allDone],
  ['sees the dashboard while their tasks are unknown', { isPlanMissing: true }, destinations.dashboard()],
  ['skips "all done" with Varbo Express', { isExpress: true }, destinations.dashboard()],
  ['comes into the app from the sign-up', { isExpress: true, isGuest: true }, undefined],
])('after "Continue" a customer who has linked a card %s', async (_, customer, target) => {
  const { user, getState } = await render(<AddDebitCardSuccessModal />, {
    params: customer,
    state: stateOf(customer),
  });
  await user.press(screen.getByText('Continue'));
  expect(navigate.mock.lastCall).toEqual(target);
  expect(getState().auth.activeRouter).toBe(customer.isGuest && target ? 'GUEST' : 'APP');
  expect(getState().card.cardSuccessfullyAdded).toBe(false);
});

test.each<[string, Customer, Target]>([
  ['Verify ID', { hasTasks: true }, destinations.identityCheck],
  ['Finish', { hasTasks: true, customerHasLinkedCard: true }, destinations.dashboard()],
  ['Finish', {}, destinations.allDone],
])('the success screen offers "%s" for %j, and leads there', async (button, customer, target) => {
  const { user } = await render(<AddDebitCardSuccessScreen />, {
    params: customer,
    state: stateOf(customer),
  });
  await user.press(screen.getByText(button));
  expect(navigate.mock.lastCall).toEqual(target);
});
