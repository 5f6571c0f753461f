import type { BankLinkingExit } from '@/platform/linking/openBankLinking';
import { mixpanelTrack } from '@/services/analytics';
import { ddLogWithLevel } from '@/services/logging';
import { PLAID_LOGGING_LEVEL } from '@/shared/domain/account';
import { TrackingContext, TrackingEventType } from '@/shared/domain/tracking';

/** The errors that are also reported to analytics, grouped by the event that reports them. */
const EVENTS: Record<string, string[]> = {
  [TrackingContext.OPEN_BANKING_BANK_SELECTED_ERROR]: [
    'INSTITUTION_DOWN',
    'INSTITUTION_NOT_RESPONDING',
    'INSTITUTION_NOT_AVAILABLE',
    'INSTITUTION_NO_LONGER_SUPPORTED',
  ],
  [TrackingContext.OPEN_BANKING_LINK_STARTED_ERROR]: [
    'INTERNAL_SERVER_ERROR',
    'INVALID_API_KEYS',
    'INVALID_ACCESS_TOKEN',
    'INVALID_PUBLIC_TOKEN',
    'INVALID_LINK_TOKEN',
    'INVALID_PROCESSOR_TOKEN',
    'INVALID_AUDIT_COPY_TOKEN',
    'INVALID_ACCOUNT_ID',
    'PLANNED_MAINTENANCE',
    'UNAUTHORIZED_ROUTE_ACCESS',
    'UNAUTHORIZED_ENVIRONMENT',
    'SANDBOX_ONLY',
    'NOT_FOUND',
  ],
};

/** Tells the log and analytics how a customer left without a linked bank. */
export function reportExit({ error, metadata }: BankLinkingExit) {
  mixpanelTrack(TrackingContext.OPEN_BANKING_INTRODUCTION_CLOSE, {
    event_type: TrackingEventType.BUTTON_TAP,
    screen_name: TrackingContext.OPEN_BANKING_INTRODUCTION,
  });
  if (!error?.errorCode) return;

  const { errorCode, errorMessage, displayMessage } = error;
  ddLogWithLevel({
    level: PLAID_LOGGING_LEVEL[errorCode] ?? PLAID_LOGGING_LEVEL.default,
    errorKey: 'Plaid',
    text: errorMessage,
    context: { errorCode, ...parse(metadata.metadataJson) },
  });
  const [event] = Object.entries(EVENTS).find(([, codes]) => codes.includes(errorCode)) ?? [];
  if (!event) return;
  mixpanelTrack(event, {
    error_code: errorCode,
    error_message: errorMessage,
    display_message: displayMessage,
    request_id: metadata.requestId,
    link_session_id: metadata.linkSessionId,
    provider: 'plaid',
  });
}

function parse(json = ''): Record<string, unknown> {
  try {
    return JSON.parse(json);
  } catch {
    return {};
  }
}
