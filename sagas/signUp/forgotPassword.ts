import { call, put, select } from 'typed-redux-saga';
import { outsideClient } from '@/api/clients';
import { TIME_LIMIT } from '@/api/timeLimit';
import { callConfig } from '@/i18n/callConfig';
import { toast } from '@/shared/device/toast';
import { CountryCode } from '@/shared/domain/country';
import { goBack } from '@/shared/navigation/navigation';
import { latest } from '@/shared/store/operations';
import { getEnv } from '@/state/app/environment';
import { accountCountrySelector } from '@/state/app/selectors';
import { resetPasswordRequest } from '@/state/signUp/actions';
import { attempt } from '../attempt';
import { rememberScreen } from '../rememberScreen';
import { messages } from './messages';
import { toOutsideError } from './signUpSteps';

export function* forgotPassword() {
  yield* latest(resetPasswordRequest, handleResetPassword);
}

/** The identity provider sends the customer a link. Its British tenant also serves Irish customers. */
const handleResetPassword = attempt(
  resetPasswordRequest,
  function* ({ email }) {
    const isStillThere = rememberScreen();
    const env = yield* getEnv();
    const tenant = (yield* select(accountCountrySelector)) === CountryCode.US ? 'US' : 'GB';
    const body = {
      email,
      client_id: env.AUTH0_CLIENT_ID[tenant],
      connection: env.AUTH_CONFIG_CONNECTION[tenant],
    };
    const url = `${env.AUTH0_DOMAIN[tenant]}/dbconnections/change_password`;
    yield* call(() => outsideClient.post(url, body, TIME_LIMIT));
    toast.success(callConfig.formatMessage(messages.forgotPasswordSuccess));
    yield* put(resetPasswordRequest.success());
    if (isStillThere()) goBack();
  },
  toOutsideError,
);
