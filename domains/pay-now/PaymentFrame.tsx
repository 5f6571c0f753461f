import { type ReactNode, useEffect } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { BankPage } from '@/domains/three-ds/BankPage';
import type { PageFailure } from '@/platform/HtmlFrame';
import { ddError } from '@/services/logging';
import { toast } from '@/shared/device/toast';
import { processPayNow3ds2CompleteChallenge, setPayNowSheet } from '@/state/spend/payNow/actions';
import { payNow3dsChallengeSelector } from '@/state/spend/payNow/selectors';
import type { PaymentSubject } from '@/state/spend/payNow/types';
import { LoadingIndicator } from '@/ui/feedback/LoadingIndicator';
import { useIsSettled } from '@/ui/hooks/useIsSettled';
import { useWhen } from '@/ui/hooks/useWhen';
import { Box } from '@/ui/layout/Box';
import { reachable } from '@/ui/layout/reachable';
import { usePaymentOf } from './usePaymentOf';

interface PaymentFrameProps {
  subject: PaymentSubject;
  children: ReactNode;
}

const LEAST_HEIGHT = 150;
const LEAST_PAGE_HEIGHT = 370;
/** How much of the window's height the bank's page takes. */
const PAGE_SHARE = 0.7;

/** Shows `children` before and after a payment, and in between a loading indicator or the bank's page. */
export function PaymentFrame({ subject, children }: PaymentFrameProps) {
  const dispatch = useDispatch();
  const { height } = useWindowDimensions();
  const payment = usePaymentOf(subject);
  const challenge = useSelector(payNow3dsChallengeSelector);

  useEffect(() => {
    dispatch(setPayNowSheet(subject));
  }, [dispatch, subject]);

  const outcome = payment?.outcome;
  // A toast would cover how the payment ended.
  useWhen(outcome, () => toast.hide());

  const isRunning = payment !== undefined && !outcome;
  // Waits a moment, or the bank's buttons would come up under a second tap on "Pay now".
  const isSettled = useIsSettled(isRunning, true);
  const isAsked = isRunning && challenge.visible && isSettled;
  const pageFailed = (failure: PageFailure) => {
    // The query is left out of the log, because it might let others open the bank's page.
    const [title, url] = [failure.title, failure.url].map((text) => text?.split('?')[0]);
    ddError('Pay Now 3DS: challenge WebView error', { message: title, context: { ...failure, title, url } });
    dispatch(processPayNow3ds2CompleteChallenge({ status: '' }));
  };
  return (
    <Box
      minHeight={isAsked ? Math.max(LEAST_PAGE_HEIGHT, height * PAGE_SHARE) : LEAST_HEIGHT}
      testID="pay-now-drawer-modal"
    >
      {/* Hidden, but still there: the vault reads the code from its field when it sends the payment. */}
      <View {...reachable(!isRunning)} style={[isRunning && styles.beneath, isAsked && styles.hidden]}>
        {children}
      </View>
      {isRunning && !isAsked && (
        <View style={StyleSheet.absoluteFill} testID="loading-container">
          <LoadingIndicator fullscreen />
        </View>
      )}
      {isRunning && (isAsked || !challenge.visible) && Boolean(challenge.html || challenge.url) && (
        <BankPage
          challenge={challenge}
          reloadEvent="pay_now_challenge_webview_reload"
          onEnd={(end) => dispatch(processPayNow3ds2CompleteChallenge(end))}
          onFailure={pageFailed}
          testID="paynow-challenge-view"
          pageTestID="paynow3ds-web-view"
        />
      )}
    </Box>
  );
}

const styles = StyleSheet.create({
  beneath: { opacity: 0 },
  hidden: { display: 'none' },
});
