import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { biometrics } from '@/platform/biometrics';
import { clearJournal, told } from '@/platform/journal';
import { watchSettingsSagas } from '@/sagas/settings/settingsSagas';
import { initMixpanel } from '@/services/analytics';
import { toast } from '@/shared/device/toast';
import * as navigation from '@/shared/navigation/navigation';
import { fetchCustomerDetails } from '@/state/customer/actions';
import { fetchCustomerPermissions } from '@/state/settings/actions';
import { CustomerPermissions } from '@/state/settings/types';
import type { GivenAnswers, SentRequest } from '@/testing/backEndAnswers';
import { makeCustomerDetails } from '@/testing/fixtures';
import { render } from '@/testing/render';
import { EditAddressPreviewScreen } from './address/EditAddressPreviewScreen';
import { EditPreferredNameScreen } from './name/EditPreferredNameScreen';
import { ProfileScreen } from './ProfileScreen';

jest.mock('@/platform/keyStore');
const navigate = jest.spyOn(navigation, 'navigate').mockImplementation();
const authenticate = jest.spyOn(biometrics, 'authenticate');
const showError = jest.spyOn(toast, 'error').mockImplementation();

const ASK = 'GET /customer-api/customers/self-update/permissions';
const SAVE = 'PATCH /customer-api/customers/self-update';

const changesIn = (requests: SentRequest[]) =>
  requests.filter(({ method }) => method === 'PATCH').map(({ body }) => body);

const permit = (...permissions: CustomerPermissions[]): GivenAnswers => ({
  [ASK]: { data: { data: { permissions } } },
  [SAVE]: { data: {} },
});

beforeEach(() => {
  jest.clearAllMocks();
  authenticate.mockResolvedValue({ success: true });
});

describe('the profile', () => {
  const show = (fields: Parameters<typeof makeCustomerDetails>[0], answers = permit()) =>
    render(<ProfileScreen />, {
      sagas: [watchSettingsSagas],
      answers,
      state: { customer: { customerDetails: makeCustomerDetails(fields) } },
    });

  test('shows the known details, and offers to change only those that the customer may change', async () => {
    const { user, until } = await show({
      dob: '1992-04-12',
      countryCode: '44',
      address: [{ addressLine1: '12 Elm', addressLine2: ' ', city: 'Ely', country: { name: 'England' } }],
    });
    expect(screen.getByText('Samuel Jones')).toBeVisible();
    expect(screen.getByText('12/04/1992')).toBeVisible();
    expect(screen.getByText('12 Elm\nEly\nEngland')).toBeVisible();
    expect(screen.queryByTestId('phone-row-value')).toBeNull();
    expect(screen.queryByText('Go to Onfido')).toBeNull();
    await until(fetchCustomerPermissions.success);
    expect(screen.getAllByText('Edit')).toHaveLength(1);
    await user.press(screen.getByText('Samuel Jones'));
    expect(navigate).toHaveBeenCalledWith('EDIT_PREFERRED_NAME');
  });

  test('leads to the screens for a new phone number and address if the back end permits these changes', async () => {
    const { user } = await show(
      { countryCode: '1', contactNumber: '5550101', emailVerificationRequired: true },
      permit(CustomerPermissions.HOME_ADDRESS, CustomerPermissions.CONTACT_NUMBER),
    );
    await user.press(await screen.findByTestId('edit-address-link'));
    const { redirect } = Object(navigate.mock.lastCall?.[1]);
    redirect();
    expect(navigate).toHaveBeenLastCalledWith('EDIT_ADDRESS_PREVIEW');
    await user.press(screen.getByText('+1 5550101'));
    expect(navigate).toHaveBeenLastCalledWith('EDIT_MOBILE_NUMBER');
    await user.press(screen.getByText('sam@example.com'));
    expect(navigate).toHaveBeenLastCalledWith('SendEmailVerificationScreen');
    expect(screen.getByText('-')).toBeVisible();
  });

  test('fetches missing details, and does not show them as empty meanwhile', async () => {
    const { actions } = await render(<ProfileScreen />);
    expect(actions).toContainEqual(fetchCustomerDetails.start());
    expect(screen.queryByText('-')).toBeNull();
  });
});

describe('a new name', () => {
  async function show() {
    const app = await render(<EditPreferredNameScreen />, {
      sagas: [watchSettingsSagas],
      answers: { ...permit(), [SAVE]: { status: 400 } },
      state: { customer: { customerDetails: makeCustomerDetails() } },
    });
    const field = screen.getByLabelText('Preferred name');
    return {
      field,
      type: (name: string) => fireEvent.changeText(field, name),
      next: () => app.user.press(screen.getByRole('button', { name: 'Next' })),
      sent: () => changesIn(app.requests),
    };
  }

  test('is refused, with the reason, if it breaks a rule', async () => {
    const { type, next } = await show();
    await type('');
    await next();
    for (const [name, reason] of [
      ['  ', "Oops, this can't be left empty!"],
      [' S ', 'Preferred name cannot be less than 2 characters'],
      ['x'.repeat(61), 'Preferred name cannot be more than 60 characters'],
      ['Zoë', 'Please only enter letters here'],
    ] as const) {
      await type(name);
      expect(await screen.findByText(reason)).toBeVisible();
    }
    expect(authenticate).not.toHaveBeenCalled();
    await type('Anne-Marie O’Neill');
    await waitFor(() => expect(screen.queryByRole('alert')).toBeNull());
  });

  test('is sent only after the biometric check, which a second try does not repeat', async () => {
    await initMixpanel(undefined, 'token');
    const { field, type, next, sent } = await show();
    expect(field).toHaveDisplayValue('Samuel Jones');
    await type(' Sam ');
    clearJournal();
    authenticate.mockResolvedValueOnce({ success: false, error: 'user_cancel' });
    await next();
    expect(sent()).toEqual([]);
    expect(showError).not.toHaveBeenCalled();
    expect(field).toHaveProp('editable', true);
    expect(told('analytics', 'track').map(([name]) => name)).toEqual([
      'button_clicked',
      'personal_details_edit_preferred_name_biometrics_verification_started',
      'personal_details_edit_preferred_name_biometrics_verification_failed',
      'personal_details_edit_preferred_name_check_biometrics',
    ]);

    await next();
    expect(field).toHaveProp('editable', false);
    await next();
    expect(authenticate).toHaveBeenCalledTimes(2);
    expect(sent()).toEqual([{ preferredName: 'Sam' }, { preferredName: 'Sam' }]);
  });
});

describe('a new address', () => {
  const found = { label: 'Flat 2\n14 Elm\nEly', subBuilding: 'Flat 2', buildingNumber: '14', street: 'Elm' };
  const typed = { buildingNumber: '9', street: 'Oak', city: 'Ely', postcode: 'CB1' };
  const show = (signUp: object) =>
    render(<EditAddressPreviewScreen />, {
      sagas: [watchSettingsSagas],
      answers: permit(),
      state: { customer: { customerDetails: makeCustomerDetails() }, signUp },
    });

  test('is saved as shown after the biometric check, and forgotten when the screen closes', async () => {
    const { user, requests, getState, unmount } = await show({
      address: { retrieve: found },
      manualAddressDetails: typed,
    });
    expect(screen.getByText(found.label)).toBeVisible();
    authenticate.mockResolvedValueOnce({ success: false });
    await user.press(screen.getByText('Save and update'));
    expect(showError).toHaveBeenCalledWith('Biometric verification is required.');
    expect(changesIn(requests)).toEqual([]);

    await user.press(screen.getByText('Save and update'));
    expect(changesIn(requests)).toMatchObject([
      { preferredName: 'Samuel Jones', address: { addressLine1: 'Flat 2, 14', addressLine2: 'Elm' } },
    ]);
    expect(getState().signUp.address.retrieve).toBeDefined();
    await unmount();
    expect(getState().signUp).toMatchObject({ address: {} });
    expect(getState().signUp.manualAddressDetails).toBeUndefined();
  });

  test('can be a typed one, even if a search has left an empty address behind', async () => {
    const { user, requests } = await show({
      address: { retrieve: { label: null, city: null } },
      manualAddressDetails: typed,
    });
    expect(screen.getByText('9\nOak\nEly\nCB1')).toBeVisible();
    await user.press(screen.getByText('Save and update'));
    expect(changesIn(requests)).toMatchObject([{ address: { addressLine1: '9', addressLine2: 'Oak' } }]);
  });
});
