import { TEST_CARDS } from '../payments/testCards.ts';
import { DECISIONS } from '../registration/creditDecision.ts';
import { emailOf, PEOPLE } from './people.ts';

/** The lists that are printed at the start: whom to sign in as, and what to enter for which outcome. */
export function describePeople(): string {
  const people = PEOPLE.map((person) => `  ${emailOf(person).padEnd(24)} ${person.country}  ${person.is}`);
  const cards = TEST_CARDS.map(({ number, shows }) => `  ${number}  ${shows}`);
  const names = Object.entries(DECISIONS).map(([name, { shows }]) => `  ${name.padEnd(9)}  ${shows}`);
  return [
    'People to sign in as:',
    ...people,
    'Debit cards to link, with any date to come and any security code:',
    ...cards,
    'Last names to sign up with. They decide on credit:',
    ...names,
    '  any other  gets credit on the standard terms',
  ].join('\n');
}
