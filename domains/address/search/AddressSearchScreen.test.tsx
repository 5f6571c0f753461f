import { act, fireEvent, screen } from '@testing-library/react-native';
import { addressDetailsFlow } from '@/sagas/signUp/addressDetailsFlow';
import { clearAddressData, retrieveAddressRequest } from '@/state/signUp/actions';
import { render } from '@/testing/render';
import { AddressSearchScreen } from './AddressSearchScreen';

const FIND = 'POST /customer-api/address/find';
const street = { id: 'BS1', type: 'Postcode', text: 'BS1', description: 'Old Ropewalk - 8 addresses' };

const type = (text: string) => fireEvent.changeText(screen.getByLabelText('Search for home address'), text);

test('if another screen clears the list as it closes, the list is fetched again', async () => {
  const { dispatch, requests } = await render(<AddressSearchScreen />, {
    sagas: [addressDetailsFlow],
    answers: { [FIND]: { data: { items: [street] } } },
  });
  await type('ropewalk');
  await screen.findByText(street.description);
  await act(async () => dispatch(clearAddressData()));
  expect(await screen.findByText(street.description)).toBeVisible();
  expect(requests).toHaveLength(2);
});

test('the homes of a chosen street stay listed, until something else is typed', async () => {
  const home = { id: 'BS1/2', type: 'Address', text: '2 Old Ropewalk', description: 'Bristol' };
  const { user, leave, comeBack } = await render(<AddressSearchScreen />, {
    sagas: [addressDetailsFlow],
    answers: {
      [FIND]: ({ query }) => ({ data: { items: [query.container === street.id ? home : street] } }),
    },
  });
  const pause = () => act(() => new Promise((resolve) => setTimeout(resolve, 600)));
  await type('ropewal');
  await screen.findByText(street.description);
  await type('ropewalk');
  await user.press(screen.getByText(street.description));
  await pause();
  expect(screen.getByText('2 Old Ropewalk Bristol')).toBeVisible();

  await leave();
  await comeBack();
  await pause();
  expect(screen.getByText('2 Old Ropewalk Bristol')).toBeVisible();
  await type('ropewalks');
  expect(await screen.findByText(street.description)).toBeVisible();
});

test('the search ends with the chosen address, but goes on if it could not be found', async () => {
  const home = { id: 'BS1/2', type: 'Address', text: '2 Old Ropewalk', description: 'Bristol' };
  const answers = [
    { city: null, label: null },
    { city: 'Bristol', label: '2 Old Ropewalk' },
  ];
  const { user, actions, navigation } = await render(<AddressSearchScreen />, {
    sagas: [addressDetailsFlow],
    answers: {
      [FIND]: { data: { items: [home] } },
      'GET /customer-api/address/retrieve': () => ({ data: answers.shift() }),
    },
  });
  await type('ropewalk');
  for (const exits of [0, 1]) {
    await user.press(await screen.findByText('2 Old Ropewalk Bristol'));
    expect(actions.filter(retrieveAddressRequest.success.match)).toHaveLength(exits + 1);
    expect(navigation.goBack).toHaveBeenCalledTimes(exits);
  }
});

test('a failed search offers to type the address, and does not say that none was found', async () => {
  await render(<AddressSearchScreen />, {
    sagas: [addressDetailsFlow],
    answers: { [FIND]: { status: 500, data: {} } },
  });
  await type('ropewalk');
  expect(await screen.findByText('Enter address manually')).toBeVisible();
  expect(screen.queryByText(/addresses found/)).toBeNull();
});
