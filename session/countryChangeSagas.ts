import { select, take } from 'typed-redux-saga';
import { setAppCountry } from '@/state/app/actions';
import { accountCountrySelector } from '@/state/app/selectors';
import { authTokenSelector } from '@/state/auth/selectors';
import { getSecureEmail, moveEntries } from './secureEntries';

/** If the app's country changes while a customer is signed in, their entries on the device move to the new country. */
export function* watchCountryChangeSagas() {
  yield* take(setAppCountry);
  let held = yield* select(accountCountrySelector);
  while (true) {
    const country = yield* select(accountCountrySelector);
    if (country === held) {
      yield* take(setAppCountry);
      continue;
    }
    const isSignedIn = yield* select(authTokenSelector);
    const email = isSignedIn && (yield* getSecureEmail());
    if (email) yield* moveEntries(email, held, country);
    held = country;
  }
}
