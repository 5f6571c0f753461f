import { deviceInfo } from './deviceInfo';
import { takeFollowedInvite } from './followedInvite';
import { guarded } from './guarded';
import { offerAtConsole, tell, tellAndCatch } from './journal';
import { keyValueStore } from './keyValueStore';

const SDK = 'attribution';
const LAUNCHED_KEY = 'varbo.launched';

/** What led to the installation. Without data where that can't be told. */
export interface InstallConversion {
  data?: {
    is_first_launch?: boolean | string;
    af_status?: string;
    media_source?: string;
    campaign?: string;
  };
}

/** Without data after a start that no link has led to. */
export interface AttributionLink {
  data?: { deep_link_value?: string; deep_link_sub1?: string };
}

export interface AttributionOptions {
  devKey: string;
  isDebug: boolean;
  appId: string;
  onInstallConversionDataListener: boolean;
  onDeepLinkListener: boolean;
  /** Seconds to wait for the customer's answer to the tracking permission. */
  timeToWaitForATTUserAuthorization: number;
}

type Failure = (error: unknown) => void;

const SERVICE_DELAY = 2000;

let onConversion = (_conversion: InstallConversion) => {};
let onLink = (_link: AttributionLink) => {};
let isReported = false;

/** As if the customer had followed a campaign's or a friend's link. */
export function openAttributionLink(value: string, argument?: string) {
  onLink({ data: { deep_link_value: value, deep_link_sub1: argument } });
}

/** Tells once for each start of the app how it was installed: here always without a campaign. */
async function reportInstall() {
  if (isReported) return;
  isReported = true;
  const isFirstLaunch = (await keyValueStore.getItem(LAUNCHED_KEY)) === null;
  await keyValueStore.setItem(LAUNCHED_KEY, 'true');
  onConversion({ data: { is_first_launch: isFirstLaunch, af_status: 'Organic' } });
}

export const attribution = guarded(SDK, {
  setCustomerUserId(id: string, done: () => void) {
    tell(SDK, 'setCustomerUserId', id);
    setTimeout(done);
  },
  /** Replaces the handler before it, as `onDeepLink` does. */
  onInstallConversionData(handler: typeof onConversion) {
    onConversion = handler;
  },
  onDeepLink(handler: typeof onLink) {
    onLink = handler;
  },
  initSdk(options: AttributionOptions, onSuccess: (result: string) => void, onFailure: Failure) {
    const failure = tellAndCatch(SDK, 'initSdk', options);
    if (failure) return onFailure(failure);
    onSuccess('Success');
    const invite = takeFollowedInvite();
    if (invite) onLink({ data: invite });
    setTimeout(reportInstall, SERVICE_DELAY);
  },
  logEvent(name: string, values: Record<string, string>, onSuccess: () => void, onFailure: Failure) {
    const failure = tellAndCatch(SDK, 'logEvent', name, values);
    if (failure) onFailure(failure);
    else onSuccess();
  },
  /** The id of this installation. */
  async getInstallId(): Promise<string> {
    tell(SDK, 'getInstallId');
    return deviceInfo.uniqueId;
  },
  /** Invite links are made from this template. */
  async setInviteLinkId(id: string | undefined): Promise<void> {
    tell(SDK, 'setInviteLinkId', id);
  },
});

offerAtConsole({ openAttributionLink });
