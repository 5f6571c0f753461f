import { useEffect } from 'react';
import { type BankLinkingEvent, bankLinking } from '@/platform/bankLinking';
import { trackInteractionWithMixpanel } from '@/services/analytics';
import { TrackingContext } from '@/shared/domain/tracking';

/** Tells analytics which bank the customer chooses, on whatever screen that happens. */
export function useBankEvents() {
  useEffect(() => {
    bankLinking.addEventListener(report);
    return () => bankLinking.removeEventListener(report);
  }, []);
}

function report({ eventName, metadata }: BankLinkingEvent) {
  if (eventName !== 'SELECT_INSTITUTION') return;
  trackInteractionWithMixpanel({
    eventName: TrackingContext.OPEN_BANKING_BANK_SELECTED,
    params: {
      is_user_triggered: true,
      is_system_triggered: false,
      is_admin_triggered: false,
      bank_name: metadata.institutionName,
      request_id: metadata.requestId,
      link_session_id: metadata.linkSessionId,
      provider: 'plaid',
    },
  });
}
