import { createIntl } from 'react-intl';
import { callConfig } from '@/i18n/callConfig';
import { globalLoaderRequest } from '@/state/globalLoader';
import { acknowledge3DSPurchaseConfirmation } from '@/state/spend/approvals/actions';
import type { GivenAnswers } from '@/testing/backEndAnswers';
import { startSagas } from '@/testing/startSagas';
import { securePaymentConfirmationFlow } from './securePaymentConfirmationFlow';

const DECIDE = 'POST /customer-api/3ds/customer-decisions';

test.each<[string, GivenAnswers[string], string]>([
  ['no answer', 'no answer', "We can't reach Varbo. Please check your connection and try again."],
  ['a server error', { status: 500, data: {} }, 'Oops, something went wrong'],
])(
  'a decision that gets %s fails, even if the purchase no longer waits for one',
  async (_, answer, message) => {
    callConfig.intl = createIntl({ locale: 'en' });
    const app = startSagas([securePaymentConfirmationFlow], {
      answers: { [DECIDE]: answer, 'other calls': { data: [] } },
    });
    app.dispatch(acknowledge3DSPurchaseConfirmation.start({ secure3DActionId: 'A1', approved: true }));
    const { payload } = await app.until(acknowledge3DSPurchaseConfirmation.error);
    expect(payload).toMatchObject({ message, additionalData: { message } });
    expect(payload).not.toHaveProperty('statusCode');
    const overlay = app.actions.filter(globalLoaderRequest.match).map((action) => action.payload);
    expect(overlay).toEqual([true, false]);
    expect(app.requests).toHaveLength(1);
  },
);
