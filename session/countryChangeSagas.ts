import { select, take } from 'typed-redux-saga';
import { setAppCountry } from '@/state/app/actions';
import { accountCountrySelector } from '@/state/app/selectors';
import { authTokenSelector } from '@/state/auth/selectors';
import { getSecureEmail, moveEntries } from './secureEntries';

/** When the app's country changes under a signed-in customer, what the device keeps of them goes with it. */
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
