import { clearAuthHeaders, setBearer } from '@/api/bearer';
import { createSandbox } from '@/sandbox/createSandbox';
import { toast } from '@/shared/device/toast';
import { goBack, navigationRef } from '@/shared/navigation/navigation';
import {
  findAddressByName,
  findAddressRequest,
  getAddressInfo,
  retrieveAddressRequest,
  verifyAddressRequest,
} from '@/state/signUp/actions';
import type { GivenAnswers } from '@/testing/backEndAnswers';
import { typedAddress } from '@/testing/fixtures';
import { answerFromSandbox } from '@/testing/sandboxAnswers';
import { startSagas } from '@/testing/startSagas';
import { addressDetailsFlow } from './addressDetailsFlow';

jest.mock('@/shared/navigation/navigation');
const showError = jest.spyOn(toast, 'error').mockImplementation();
const NOT_FOUND = "We couldn't find your address. Try again or enter your address manually.";
const VERIFY = 'POST /customer-api/address/verify';

const asTyped = {
  buildingNumber: '4',
  street: 'Lanternmaker Row',
  postcode: 'BS1 9ZZ',
  city: 'Bristol',
  state: '',
};

beforeEach(() => {
  jest.mocked(goBack).mockClear();
  showError.mockClear();
});

test('an address is found in two steps: first its postcode, then the house', async () => {
  const answers = answerFromSandbox(createSandbox({ now: () => new Date() }));
  const app = startSagas([addressDetailsFlow], { answers });
  const address = () => app.getState().signUp.address;
  const find = async (text: string, container: string) => {
    await app.carryOut(findAddressRequest.start({ text, origin: 'GB', container }), findAddressRequest);
    return address().find?.items[0];
  };
  const postcode = await find('BS1', '');
  expect(postcode?.type).not.toBe('Address');
  const home = await find(postcode?.text ?? '', postcode?.id ?? '');
  expect(home?.type).toBe('Address');
  app.dispatch(retrieveAddressRequest.start({ id: home?.id ?? '' }));
  await app.until(retrieveAddressRequest.success);
  expect(address().retrieve?.city).toBeTruthy();
  expect(showError).not.toHaveBeenCalled();
});

test('a chosen address that cannot be found any more brings up an error', async () => {
  const app = startSagas([addressDetailsFlow], {
    answers: { 'GET /customer-api/address/retrieve': { data: { city: null, postalCode: null } } },
  });
  app.dispatch(retrieveAddressRequest.start({ id: 'x' }));
  await app.until(retrieveAddressRequest.success);
  expect(showError).toHaveBeenCalledWith(NOT_FOUND);
});

const screenInFront = (key: string) =>
  Object.assign(navigationRef, { current: { getCurrentRoute: () => ({ key }) } });

test('an address that arrives after the customer has left the form is not kept for the next one', async () => {
  screenInFront('search');
  const app = startSagas([addressDetailsFlow], {
    answers: { 'GET /customer-api/address/retrieve': { data: { city: 'Bristol' } } },
  });
  app.dispatch(retrieveAddressRequest.start({ id: 'x' }));
  screenInFront('profile');
  await app.until(retrieveAddressRequest.error);
  expect(app.getState().signUp.address).toEqual({});
});

describe('a typed address', () => {
  const verify = (answer: GivenAnswers[string], more: object = {}) => {
    const app = startSagas([addressDetailsFlow], { answers: { [VERIFY]: answer } });
    app.dispatch(verifyAddressRequest.start({ ...typedAddress, ...more }));
    return app;
  };

  test.each<
    [string, GivenAnswers[string], typeof verifyAddressRequest.success | typeof verifyAddressRequest.error]
  >([
    ['has no match', { data: [] }, verifyAddressRequest.success],
    [
      'has matches without a label only',
      { data: [{ city: 'Bath', label: '' }] },
      verifyAddressRequest.success,
    ],
    ['is answered without a list', { data: {} }, verifyAddressRequest.success],
    ['cannot be checked', 'no answer', verifyAddressRequest.error],
  ])('that %s stays as it is, and the customer goes on', async (_what, answer, end) => {
    const app = verify(answer);
    await app.until(end);
    expect(app.getState().signUp.manualAddressDetails).toEqual(asTyped);
    expect(goBack).toHaveBeenCalledTimes(1);
  });

  test.each([{ data: [] }, { status: 500 }])(
    'is dropped without a message if the customer has left its screen before the answer %j',
    async (answer) => {
      screenInFront('address');
      const app = verify(answer);
      screenInFront('help');
      expect(await app.until(verifyAddressRequest.error)).toMatchObject({ payload: { silent: true } });
      expect(app.getState().signUp.manualAddressDetails?.street).toBeFalsy();
      expect(goBack).not.toHaveBeenCalled();
    },
  );

  test('calls the `redirect` that its screen has given, in place of going back', async () => {
    const redirect = jest.fn();
    const app = verify({ data: [] }, { redirect });
    await app.until(verifyAddressRequest.success);
    expect(redirect).toHaveBeenCalledTimes(1);
    expect(goBack).not.toHaveBeenCalled();
  });

  test('brings up its matches, from which the customer can choose', async () => {
    const app = verify({ data: [{ label: '4 Lanternmaker Row, Bristol, BS1 9ZZ' }, { label: null }] });
    await app.until(verifyAddressRequest.success);
    const shown = { label: '4 Lanternmaker Row\n Bristol\n BS1 9ZZ' };
    expect(app.getState().signUp.address).toEqual({ verify: [shown] });
    expect(goBack).not.toHaveBeenCalled();
  });

  const flat = {
    addressLine1: 'Flat 2',
    addressLine2: '7 Old Ropewalk',
    city: 'Bristol',
    postalCode: 'BS1 9ZY',
  };
  const house = { ...flat, addressLine1: '7 Old Ropewalk', addressLine2: '' };
  const apartment = { ...house, addressLine1: 'Apt 4B 14 Elm', city: 'Austin', postalCode: '78700' };

  test.each([
    ['itself', flat, flat, true],
    [
      'itself in one line',
      flat,
      { ...flat, addressLine1: 'FLAT 2, 7 Old Ropewalk', addressLine2: null },
      true,
    ],
    ['itself in the US', apartment, { ...apartment, postalCode: '78700-1234' }, true],
    ["a neighbour's flat", flat, { ...flat, addressLine1: 'Flat 1' }, false],
    ['the house of the flat', flat, house, false],
    ['a flat of the house', house, { ...house, addressLine2: 'Flat 1' }, false],
    ['the same street in another town', house, { ...house, city: 'Bath' }, false],
    ['the same street with another postcode', house, { ...house, postalCode: 'BS9 1ZY' }, false],
  ])('is replaced silently only if the same home is found (%s)', async (_what, typed, found, isTaken) => {
    const neighbour = { ...typed, addressLine1: '1 Old Ropewalk', state: 'TX', label: 'next door' };
    const farAway = { ...neighbour, postalCode: '04100', state: 'ME' };
    const app = verify(
      { data: [farAway, neighbour, { ...found, label: 'found' }] },
      { ...typed, takeFirstResult: true },
    );
    await app.until(verifyAddressRequest.success);
    const { address, manualAddressDetails } = app.getState().signUp;
    expect(address.retrieve?.label).toBe(isTaken ? 'found' : undefined);
    expect(manualAddressDetails?.buildingNumber).toBe(isTaken ? undefined : typed.addressLine1);
    // The back end doesn't store an applicant's US state, so it is taken from a neighbour's address.
    expect(manualAddressDetails?.state).toBe(isTaken ? undefined : 'TX');
  });
});

test('the lookup company gets no access token, and its 401 does not sign the customer out', async () => {
  const service = 'GET /address-lookup/Capture/Interactive';
  setBearer('access-1');
  const app = startSagas([addressDetailsFlow], {
    answers: {
      [`${service}/Find/v1.00/json3.ws`]: { status: 401, data: {} },
      [`${service}/Retrieve/v1.00/json3.ws`]: { data: { Items: [{ Error: '1001' }] } },
    },
  });
  app.dispatch(findAddressByName.start({ text: 'BS1' }));
  const { payload } = await app.until(findAddressByName.error);
  expect(payload).toMatchObject({ statusCode: undefined });
  app.dispatch(getAddressInfo.start('x'));
  await app.until(getAddressInfo.success);
  expect(showError).toHaveBeenCalledWith(NOT_FOUND);
  expect(app.requests.map(({ headers }) => headers.authorization)).toEqual([undefined, undefined]);
  expect(app.requests[0]?.query).toMatchObject({ Text: 'BS1', Origin: 'GB', Countries: 'GB', Limit: '10' });
  clearAuthHeaders();
});
