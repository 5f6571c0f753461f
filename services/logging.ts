import { hearForgottenPromises } from '@/platform/forgottenPromises';
import { reportFailuresTo } from '@/platform/guarded';
import {
  type AutoInstrumentation,
  type LogLevel,
  type RemoteLoggingConfiguration,
  remoteLogging,
} from '@/platform/remoteLogging';
import { updates } from '@/platform/updates';
import { OTAVersion } from '@/shared/config/buildConfig';
import { LoggingLevel } from '@/shared/domain/account';
import { COUNTRY_NUMERIC_TO_ALPHA_2_CODE, type CountryCode } from '@/shared/domain/country';
import { getSafeObject } from '@/shared/domain/getSafeObject';
import { currentScreen, navigationRef } from '@/shared/navigation/navigation';
import { withoutSecrets } from './withoutSecrets';

type Context = Record<string, unknown>;

interface LoggedCustomer {
  customerId?: number | string;
  firstName?: string;
  lastName?: string;
  status?: string;
}

/** What the root component hands to the logging provider before logging starts. */
export const datadogAutoInstrumentation: AutoInstrumentation = {
  trackErrors: true,
  trackInteractions: true,
  trackResources: true,
  firstPartyHosts: [],
  resourceTracingSamplingRate: 20,
};

/** Until logging has started every operation does nothing: entries are not kept for later. */
let isStarted = false;
let attributes: Context = {};

/** Starts remote logging, unless one of the `keys` is empty. */
export async function initDD(keys: { clientToken: string; environmentName: string; rumAppId: string }) {
  if (!keys.clientToken || !keys.environmentName || !keys.rumAppId) return undefined;
  const label = await runningUpdateLabel();
  const configuration: RemoteLoggingConfiguration = {
    ...keys,
    trackInteractions: true,
    trackResources: true,
    trackErrors: true,
    nativeCrashReportEnabled: true,
    sessionSamplingRate: 10,
    site: 'EU1',
    ...(label && { versionSuffix: `codepush.${label}` }),
  };
  await remoteLogging.initialise(configuration);
  isStarted = true;
  hearForgottenPromises((error) => log('error', 'Forgotten promise', { error }));
  return configuration;
}

async function runningUpdateLabel(): Promise<string | undefined> {
  try {
    return (await updates.getMetadata())?.label;
  } catch {
    return undefined;
  }
}

export const ddDebug = (text: string, context?: Context, domain?: string) =>
  log('debug', text, context, domain);
export const ddInfo = (text: string, context?: Context, domain?: string) =>
  log('info', text, context, domain);
export const ddWarn = (text: string, context?: Context, domain?: string) =>
  log('warn', text, context, domain);

// Logs the failures of outside SDKs, except for those of remote logging itself: to log them would only fail again.
reportFailuresTo((operation, error) => {
  if (!operation.startsWith('remoteLogging')) ddError(operation, { error });
});

function log(level: LogLevel, text: string, context: Context = {}, domain?: string) {
  const reason = messageOf(context.error);
  send(level, reason ? `${text}: ${reason}` : text, context, domain);
}

/** The entry reads "key: message", with the error's own message where none is given. */
export function ddError(
  key: string,
  { error, message, context }: { error?: unknown; message?: string; context?: Context },
  domain?: string,
) {
  if (!error && !message && !context) return;
  const text = `${key}: ${message ?? (messageOf(error) || 'error')}`;
  send('error', text, error ? { ...context, error } : context, domain);
}

function send(level: LogLevel, text: string, { error, ...context }: Context = {}, domain = '') {
  if (!isStarted) return;
  remoteLogging.log(level, text, {
    ...plainCopy(context),
    ...(error !== undefined && { error: describe(error) }),
    domain,
    OTAVersion,
  });
}

/** Picks the fields of an error that are logged. The others may hold the whole request, with the customer's data. */
function describe(error: unknown) {
  if (typeof error !== 'object' || !error) return String(error);
  const { name, message, stack, code } = error as Partial<Error & { code: string }>;
  return { name, message, stack, code };
}

/** Logging never fails its caller: a context that refers to itself is left out. */
function plainCopy(context: Context): Context {
  try {
    return withoutSecrets(getSafeObject(context));
  } catch {
    return {};
  }
}

function messageOf(error: unknown): string | undefined {
  const message = (error as { message?: unknown } | null | undefined)?.message;
  return typeof message === 'string' ? message : undefined;
}

interface LeveledEntry {
  level: LoggingLevel;
  errorKey: string;
  text: string;
  context?: Context;
  domain?: string;
}

export function ddLogWithLevel({ level, errorKey, text, context, domain }: LeveledEntry) {
  if (level === LoggingLevel.ERROR) ddError(errorKey, { message: text, context }, domain);
  else log(level, `${errorKey}: ${text}`, context, domain);
}

/** Tells remote logging who has signed in or, without a `customer`, that nobody is signed in. */
export function ddInitUser(customer?: LoggedCustomer, countryCode?: CountryCode) {
  if (!isStarted) return;
  remoteLogging
    .setUser(customer ? constructDDUserPayload(customer, countryCode) : {})
    .catch((error) => ddWarn(`Error setting user details on datadog: ${customer?.customerId}`, { error }));
}

export function constructDDUserPayload(customer: LoggedCustomer, countryCode?: CountryCode) {
  return {
    id: String(customer.customerId ?? ''),
    name: `${customer.firstName ?? ''} ${customer.lastName ?? ''}`,
    type: customer.status ?? '',
    countryCode,
    country: countryCode ? COUNTRY_NUMERIC_TO_ALPHA_2_CODE[countryCode] : '',
  };
}

/** Every entry carries the attribute from now on; null takes it away. */
export function ddSetAttributes(name: string, value: unknown) {
  if (!isStarted) return;
  const { [name]: _former, ...others } = attributes;
  attributes = value === null || value === undefined ? others : { ...others, [name]: value };
  remoteLogging.setAttributes(attributes);
}

export function ddTap(name: string, context: Context = {}) {
  if (isStarted) remoteLogging.addAction('tap', name, context);
}

/** From now on, each screen that opens is logged as a view. */
export function ddOnNavigationContainerReady() {
  const { addListener } = navigationRef;
  if (isStarted) remoteLogging.startTrackingViews({ addListener, getCurrentRoute: currentScreen });
}
