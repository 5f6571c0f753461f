import { act, fireEvent, screen } from '@testing-library/react-native';
import { told } from '@/platform/journal';
import { addressDetailsFlow } from '@/sagas/signUp/addressDetailsFlow';
import { initMixpanel } from '@/services/analytics';
import { CountryCode } from '@/shared/domain/country';
import {
  clearAddressData,
  retrieveAddressRequest,
  sendPersonalDetails,
  setManualAddressDetails,
  setPersonalDetails,
} from '@/state/signUp/actions';
import { setDeviceTimeZone } from '@/testing/deviceTimeZone';
import { render } from '@/testing/render';
import { PersonalDetailsScreen } from './PersonalDetailsScreen';

const home = {
  addressLine1: '3 Old Ropewalk',
  city: 'Bristol',
  postalCode: 'BS1 9ZY',
  countryIsoNumber: '826',
  label: '3 Old Ropewalk\nBristol',
};

const submit = () => screen.getByRole('button', { name: 'Ready To Submit', includeHiddenElements: true });

async function type(label: string, text: string) {
  await fireEvent.changeText(screen.getByLabelText(label), text);
  await fireEvent(screen.getByLabelText(label), 'blur');
}

test('after a failed registration the same details can be sent again, with the address from the search', async () => {
  const { user, actions, dispatch, navigation } = await render(<PersonalDetailsScreen />, {
    state: { signUp: { customerId: 7 } },
  });
  await fireEvent(screen.getByLabelText('Date of birth'), 'submitEditing');
  expect(navigation.navigate).toHaveBeenCalledWith('AddressStack');
  await act(async () => dispatch(retrieveAddressRequest.success(home)));
  expect(screen.queryByRole('alert')).toBeNull();
  await type('Legal first name', ' Mary ');
  await type('Legal last name', 'Jones');
  await type('Date of birth', '31121990');
  expect(screen.getByText(/reported to credit reference agencies/)).toBeVisible();

  await user.press(submit());
  expect(submit()).toBeDisabled();
  await act(async () => dispatch(sendPersonalDetails.error({ message: 'Sorry' })));
  await user.press(submit());
  await act(async () => dispatch(sendPersonalDetails.success()));
  expect(navigation.navigate).toHaveBeenCalledWith('AccountSetup');
  // The second half of a double tap, while the next screen slides in.
  await user.press(submit());

  const [first, ...again] = actions.filter(sendPersonalDetails.start.match).map(({ payload }) => payload);
  expect(again).toEqual([first]);
  expect(first).toMatchObject({
    customerWaitId: 7,
    countryCode: '44',
    firstName: 'Mary',
    dob: '1990-12-31',
    address: [{ addressLine1: '3 Old Ropewalk', source: 'LOQATE' }],
  });
});

test('a returning American sees their birthday again, and an error if their address has no state', async () => {
  setDeviceTimeZone('America/New_York');
  await initMixpanel(undefined, 'token');
  const contactData = {
    firstName: 'Ann',
    lastName: 'Lee',
    dateOfBirth: '1990-12-31T00:00:00Z',
    address: { buildingNumber: '5 Juniper Terrace', city: 'Austin', postalCode: '78700' },
  };
  const { user, actions, dispatch, navigation } = await render(<PersonalDetailsScreen />, {
    sagas: [addressDetailsFlow],
    answers: { 'POST /customer-api/address/verify': { data: [] } },
    state: { app: { country: CountryCode.US }, signUp: { customerId: 7, contactData } },
  });
  expect(await screen.findByText(/5 Juniper Terrace/)).toBeVisible();
  expect(screen.getByLabelText('Date of birth')).toHaveDisplayValue('12/31/1990');
  expect(screen.getByRole('alert')).toHaveTextContent("Oops, this can't be left empty!");
  expect(submit()).toBeDisabled();

  await act(async () => dispatch(retrieveAddressRequest.success(home)));
  const typed = { buildingNumber: '5 Juniper Terrace', city: 'Austin', state: 'TX', postcode: '78700' };
  await act(async () => dispatch(clearAddressData()));
  await act(async () => dispatch(setManualAddressDetails(typed)));
  await user.press(submit());
  expect(navigation.navigate).toHaveBeenCalledWith('SocialSecurity');
  const kept = actions.findLast(setPersonalDetails.match);
  expect(kept?.payload).toMatchObject({ dob: '1990-12-31', address: [{ state: 'TX', source: 'MANUAL' }] });
  expect(told('analytics', 'track').map(([name]) => name)).toContain('manual_address_field_submitted');
  expect(actions.some(sendPersonalDetails.start.match)).toBe(false);
});
