import { useEffect } from 'react';
import type { MessageDescriptor } from 'react-intl';
import { useDispatch } from 'react-redux';
import { type BankLinkingEvent, bankLinking } from '@/platform/bankLinking';
import { openBankLinking } from '@/platform/linking/openBankLinking';
import { mixpanelTrack } from '@/services/analytics';
import { TrackingContext } from '@/shared/domain/tracking';
import { destinations } from '@/shared/navigation/destinations';
import { navigate } from '@/shared/navigation/navigation';
import { RouteNames } from '@/shared/navigation/routeNames';
import { fetchOpenBankingLinkToken, postOpenBankingToken } from '@/state/openBanking/actions';
import { Button } from '@/ui/controls/Button';
import { reportExit } from './reportExit';

interface PlaidButtonProps {
  /** Opens the linking pages. Without a token, a press on the button only fetches one. */
  token?: string;
  title: MessageDescriptor;
}

/** Opens the pages on which a customer links a bank account. The pages stay open after the button has gone. */
export function PlaidButton({ token, title }: PlaidButtonProps) {
  const dispatch = useDispatch();

  useEffect(() => {
    bankLinking.addEventListener(leaveForDashboard);
    return () => bankLinking.removeEventListener(leaveForDashboard);
  }, []);

  const fetchToken = () => dispatch(fetchOpenBankingLinkToken.start());
  const open = (linkToken: string) =>
    openBankLinking(
      { token: linkToken, noLoadingState: false },
      {
        onSuccess: ({ publicToken }) => {
          dispatch(postOpenBankingToken.start({ token: publicToken }));
          navigate(RouteNames.PLAID_SUCCESS);
        },
        onExit: (exit) => {
          reportExit(exit);
          fetchToken();
        },
      },
    );

  return (
    <Button
      title={title}
      onPress={() => (token ? open(token) : fetchToken())}
      testID="plaid-link-button"
      trackingProperties={{
        event_name: TrackingContext.OPEN_BANKING_INTRODUCTION_CONTINUE,
        screen_name: TrackingContext.OPEN_BANKING_INTRODUCTION,
      }}
    />
  );
}

/** The linking pages lie over the app. As soon as they open, the app goes to the dashboard beneath them. */
function leaveForDashboard({ eventName, metadata }: BankLinkingEvent) {
  if (eventName !== 'OPEN') return;
  navigate(...destinations.dashboard());
  mixpanelTrack(TrackingContext.OPEN_BANKING_LINK_STARTED, {
    is_user_triggered: true,
    is_system_triggered: false,
    is_admin_triggered: false,
    request_id: metadata.requestId,
    link_session_id: metadata.linkSessionId,
    provider: 'plaid',
  });
}
