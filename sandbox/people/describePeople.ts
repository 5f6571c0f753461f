import { ONE_TIME_CODE } from '../messages.ts';
import { TEST_CARDS } from '../payments/testCards.ts';
import { DECISIONS } from '../registration/creditDecision.ts';
import { emailOf, PASSWORD, PEOPLE } from './people.ts';

/** The text that is printed at the start: whom to sign in as, and which test cards there are. */
export function describePeople(): string {
  const people = PEOPLE.map((person) => `  ${emailOf(person).padEnd(24)} ${person.country}  ${person.is}`);
  const cards = TEST_CARDS.map(({ number, shows }) => `  ${number}  ${shows}`);
  return [
    `Sign in with the password ${PASSWORD}. Every code is ${ONE_TIME_CODE}.`,
    ...people,
    'Debit cards to link, with any date to come and any security code:',
    ...cards,
    `Credit is decided by the last name that you sign up with: ${Object.keys(DECISIONS).join(', ')} or any other.`,
  ].join('\n');
}
