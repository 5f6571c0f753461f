import { closePages } from '@/platform/sdkPages/sdkPages';
import { mixpanelReset } from '@/services/analytics';
import { chatLogout } from '@/services/chatIdentity';
import { ddInitUser } from '@/services/logging';
import { onesignalLogout } from '@/services/pushIdentity';
import { smartlookReset } from '@/services/sessionRecording';

/** Has each outside service forget the customer, even if another one fails to. */
export async function leaveServices() {
  const services = [ddInitUser, mixpanelReset, smartlookReset, onesignalLogout, chatLogout, closePages];
  await Promise.allSettled(services.map(async (leave) => leave()));
}
