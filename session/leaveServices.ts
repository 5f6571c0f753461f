import { call, delay, race } from 'typed-redux-saga';
import { mixpanelReset } from '@/app/services/analytics';
import { ddInitUser } from '@/app/services/logging';
import { onesignalLogout } from '@/app/services/pushIdentity';
import { smartlookReset } from '@/app/services/sessionRecording';
import { liveChat } from '@/platform/liveChat';

const TIME_LIMIT = 2000;

/** The outside services forget the customer. None of them may hold up the next one. */
export function* leaveServices() {
  yield* race([call(leaveAll), delay(TIME_LIMIT)]);
}

async function leaveAll() {
  const services = [ddInitUser, mixpanelReset, smartlookReset, onesignalLogout, liveChat.logout];
  await Promise.allSettled(services.map(async (leave) => leave()));
}
