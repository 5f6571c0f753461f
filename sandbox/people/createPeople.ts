import type { Country } from '../countries.ts';
import { createCustomer } from '../customers/createCustomer.ts';
import type { Customer } from '../customers/customer.ts';
import { planOf } from '../customers/plans.ts';
import { addDays, atHour, type Time } from '../time.ts';
import { emailOf, PASSWORD, PEOPLE } from './people.ts';

/** The records of all `PEOPLE`, as they are on the day of `now`. */
export function createPeople(now: Time): Customer[] {
  const today = atHour(now, 0);
  return PEOPLE.map((person, index) => {
    const [firstName = '', lastName = ''] = person.name.split(' ');
    const self = createCustomer({
      id: 1001 + index,
      country: person.country,
      emailId: emailOf(person),
      password: PASSWORD,
      firstName,
      lastName,
      dateOfBirth: '1992-04-12',
      contactNumber: person.country === 'US' ? `555010${1001 + index}` : `770090${1001 + index}`,
      address: HOMES[person.country],
      registeredAt: addDays(today, -800),
      plan: 'varbo-keystone',
      creditLimit: planOf('varbo-keystone').firstLimit,
    });
    return { ...self, ...person.has?.(self, today) };
  });
}

const HOMES: Record<Country, Customer['address']> = {
  GB: { addressLine1: '4 Lanternmaker Row', addressLine2: '', city: 'Bristol', postalCode: 'BS1 9ZZ' },
  IE: { addressLine1: '7 Tinsmith Street', addressLine2: '', city: 'Dublin', postalCode: 'D02 XY99' },
  US: { addressLine1: '12 Juniper Terrace', addressLine2: '', city: 'Austin', postalCode: '78700' },
};
