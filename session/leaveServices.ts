import { mixpanelReset } from '@/app/services/analytics';
import { ddInitUser } from '@/app/services/logging';
import { onesignalLogout } from '@/app/services/pushIdentity';
import { smartlookReset } from '@/app/services/sessionRecording';
import { liveChat } from '@/platform/liveChat';
import { closePages } from '@/platform/sdkPages/sdkPages';

/** The outside services forget the customer, each on its own. */
export async function leaveServices() {
  const services = [ddInitUser, mixpanelReset, smartlookReset, onesignalLogout, liveChat.logout, closePages];
  await Promise.allSettled(services.map(async (leave) => leave()));
}
