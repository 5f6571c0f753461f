import { createPhone } from '../testing/createPhone.ts';

const phone = createPhone();

const find = async (text: string, container = '', origin = 'GB') => {
  const query = new URLSearchParams({
    text,
    container,
    origin,
    countries: origin,
    language: 'en',
    limit: '10',
  });
  return (await phone.call('POST', `/address/find?${query}`)).body.items;
};

const retrieve = async (id: string) =>
  (await phone.call('GET', `/address/retrieve?id=${encodeURIComponent(id)}`)).body;

test('an address search finds a street first, then the houses in it', async () => {
  const [street] = await find('lanternmaker');
  expect(street.type).toBe('Postcode');
  const houses = await find(street.text, street.id);
  expect(houses).toHaveLength(12);
  expect(await retrieve(houses[2].id)).toMatchObject({
    addressLine1: '3 Lanternmaker Row',
    countryIsoNumber: '826',
  });
  expect(await find('3 Lanternmaker')).toEqual([houses[2]]);
  expect(Object.values(await retrieve('none'))).toEqual([null, null, null, null]);
});

test.each([
  ['GB', '99 lanternmaker row', { addressLine1: '99 Lanternmaker Row', city: 'Bristol' }],
  ['IE', "1/2 o'connell street, cork", { addressLine1: "1/2 O'Connell Street", city: 'Cork' }],
  ['US', '1420 Oak Street, San Francisco', { addressLine1: '1420 Oak Street', city: 'San Francisco' }],
])('in the country %s any street has the house that is looked for: %s', async (country, typed, home) => {
  const found = await find(typed, '', country);
  expect(found).toHaveLength(1);
  expect(await retrieve(found[0].id)).toMatchObject(home);
  expect(await find('Downing Street', '', country)).toBeNull();
});

test.each([
  ['a number and a street on two lines', '3', 'lanternmaker row', ['3 Lanternmaker Row']],
  ['a number and a street on one line', '3 lanternmaker row', undefined, ['3 Lanternmaker Row']],
  [
    'a number that the street does not have',
    '99',
    'lanternmaker row',
    ['1 Lanternmaker Row', '2 Lanternmaker Row', '3 Lanternmaker Row'],
  ],
])('addresses are suggested for %s', async (_, addressLine1, addressLine2, lines) => {
  const typed = {
    addressLine1,
    addressLine2,
    city: 'Bristol',
    state: '',
    postalCode: '',
  };
  const { body } = await phone.call('POST', '/address/verify', { body: { ...typed, countryIso3: 'GBR' } });
  expect(body.map((address: { addressLine1: string }) => address.addressLine1)).toEqual(lines);
});
