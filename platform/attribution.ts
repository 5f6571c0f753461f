import { deviceInfo } from './deviceInfo';
import { takeFollowedInvite } from './followedInvite';
import { guarded } from './guarded';
import { offerAtConsole, tell, tellAndCatch } from './journal';
import { keyValueStore } from './keyValueStore';

const SDK = 'attribution';
const LAUNCHED_KEY = 'varbo.launched';

/** What led to the installation. Without `data` if the service can't tell. */
export interface InstallConversion {
  data?: {
    is_first_launch?: boolean | string;
    af_status?: string;
    media_source?: string;
    campaign?: string;
  };
}

/** The link that led the customer into the app. Without `data` if the app was started without a link. */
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

/** Acts as if the customer had followed a link from a campaign or a friend. */
export function openAttributionLink(value: string, argument?: string) {
  onLink({ data: { deep_link_value: value, deep_link_sub1: argument } });
}

/** Reports once per start of the app how it was installed. This stand-in never names a campaign. */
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
  /** Replaces the previous handler, as `onDeepLink` does. */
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
  async getInstallId(): Promise<string> {
    tell(SDK, 'getInstallId');
    return deviceInfo.uniqueId;
  },
  /** Sets the template from which invite links are made. */
  async setInviteLinkId(id: string | undefined): Promise<void> {
    tell(SDK, 'setInviteLinkId', id);
  },
});

offerAtConsole({ openAttributionLink });
