import { isValid, parseISO } from 'date-fns';
import { Platform } from 'react-native';
import { deviceInfo } from '@/platform/deviceInfo';
import { type FlagUserContext, flags } from '@/platform/flags';
import { Config } from '@/shared/config/buildConfig';
import { getRegDateMinutesForLD } from '@/shared/domain/calendarDates';
import { ddWarn } from '../logging';

/** The only client of the flag service, which has the environments "GB" and "US", but none for Ireland. */
export const flagClient = flags;

/** Every field goes to the flag service as it is, except for those that `identify` writes itself. */
interface FlagCustomer {
  customerId: number;
  emailId?: string;
  registrationDate?: string;
  idvRequired?: boolean;
  emailVerificationRequired?: boolean;
}

const START_TIMEOUT_SECONDS = 5;

const DEVICE = {
  binaryVersion: deviceInfo.appVersion,
  releaseNumber: Number.parseInt(Config.BINARY_VERSION.replaceAll('.', ''), 10),
  platform: Platform.OS,
  iOSBuildNumber: Platform.OS === 'ios' ? deviceInfo.buildNumber : '',
  androidBuildNumber: Platform.OS === 'android' ? deviceInfo.buildNumber : '',
};

const anonymousContext: FlagUserContext = {
  kind: 'user',
  key: deviceInfo.uniqueId,
  anonymous: true,
  ...DEVICE,
};

/** Never throws: if the service can't be reached, each flag has the value that it last had, or its default. */
export async function initLaunchDarkly({ mobileKeys }: { mobileKeys: Record<string, string> }) {
  try {
    await flagClient.configure({
      mobileKey: '',
      secondaryMobileKeys: mobileKeys,
      context: anonymousContext,
      timeoutSeconds: START_TIMEOUT_SECONDS,
    });
    if (Platform.OS === 'android') await flagClient.setOnline();
  } catch (error) {
    ddWarn('LaunchDarkly: Failed during init', { message: 'Failed during init', error, context: DEVICE });
  }
}

export function identifyAnonymous(): Promise<void> {
  return flagClient.identify(anonymousContext);
}

/** From now on the flags are this customer's. Without a customer they are the device's. */
export function identify(
  customer: FlagCustomer | undefined,
  wallet: { activeWallet: string | null } | null,
  hasActivePaymentCard: boolean | undefined,
): Promise<void> {
  if (!customer) return identifyAnonymous();
  return flagClient.identify({
    kind: 'user',
    key: String(customer.customerId),
    anonymous: false,
    ...DEVICE,
    ...customer,
    registrationMins: getRegDateMinutesForLD(customer.registrationDate),
    registrationDate: toIsoText(customer.registrationDate),
    hasActivePaymentCard,
    emailId: customer.emailId?.toLowerCase(),
    wallet: wallet?.activeWallet,
  });
}

function toIsoText(text = ''): string {
  const date = parseISO(text);
  return isValid(date) ? date.toISOString() : '';
}
