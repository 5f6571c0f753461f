import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { BankPage } from '@/domains/three-ds/BankPage';
import { BrowserInfoPage } from '@/domains/three-ds/BrowserInfoPage';
import { RouteNames } from '@/shared/navigation/routeNames';
import { useRouteParams } from '@/shared/navigation/routeParams';
import { processCompleteChallenge } from '@/state/card/actions';
import { cardChallengeSelector } from '@/state/card/selectors';
import type { BrowserInfo } from '@/state/spend/payNow/types';
import { ConfirmCardBanner } from './ConfirmCardBanner';
import { DebitCardForm } from './DebitCardForm';
import { useWayBack } from './useWayBack';

/** Loads the error screen in advance: if the connection is lost, it can't be loaded any more. */
const loadErrorScreen = () => import('./AddDebitCardErrorScreen').catch(() => {});

/** Links a debit card, replaces it, or asks for it again before a payment. The bank may have to approve. */
export function AddDebitCardScreen() {
  const dispatch = useDispatch();
  const { navigatedFrom } = useRouteParams<'AddDebitCard'>();
  const [browserInfo, setBrowserInfo] = useState<BrowserInfo>();
  const challenge = useSelector(cardChallengeSelector);
  useWayBack();

  useEffect(() => {
    loadErrorScreen();
  }, []);

  return (
    <View style={styles.screen} testID="add-debit-card-touchable-container">
      {/* Hidden while the bank's page shows, and not removed: what was typed stays. */}
      <View style={challenge.visible ? styles.hidden : styles.screen}>
        <DebitCardForm browserInfo={browserInfo}>
          {navigatedFrom === RouteNames.PAYMENT_DETAILS && <ConfirmCardBanner />}
        </DebitCardForm>
      </View>
      <BrowserInfoPage onCollected={setBrowserInfo} />
      {Boolean(challenge.html || challenge.url) && (
        <BankPage
          challenge={challenge}
          reloadEvent="add_debit_card_details_challenge_webview_reload"
          onEnd={(outcome) => dispatch(processCompleteChallenge(outcome))}
          onFailure={() => dispatch(processCompleteChallenge({ status: 'Failed' }))}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 }, hidden: { display: 'none' } });
