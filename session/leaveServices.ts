import { closePages } from '@/platform/sdkPages/sdkPages';
import { mixpanelReset } from '@/services/analytics';
import { chatLogout } from '@/services/chatIdentity';
import { ddInitUser } from '@/services/logging';
import { onesignalLogout } from '@/services/pushIdentity';
import { smartlookReset } from '@/services/sessionRecording';

/** Has these outside services forget the customer, even if one of them fails to. */
export async function leaveServices() {
  const services = [ddInitUser, mixpanelReset, smartlookReset, onesignalLogout, chatLogout, closePages];
  await Promise.allSettled(services.map(async (leave) => leave()));
}
