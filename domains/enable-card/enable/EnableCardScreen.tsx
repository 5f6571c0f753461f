import { useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { PerformanceMeasureView } from '@/platform/performanceProfiler';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { RouteNames } from '@/shared/navigation/routeNames';
import { useRouteParams } from '@/shared/navigation/routeParams';
import { colors, generateOpacity } from '@/shared/theme/colors';
import { customerRewardsEnabledSelector } from '@/state/customer/selectors';
import { useLDFlag } from '@/state/flags/useLDFlag';
import { LoadFailure } from '@/ui/feedback/LoadFailure';
import { LoadingIndicator } from '@/ui/feedback/LoadingIndicator';
import { ScrollView } from '@/ui/gestureViews';
import { useIsSettled } from '@/ui/hooks/useIsSettled';
import { Box } from '@/ui/layout/Box';
import { ScreenBox } from '@/ui/layout/ScreenBox';
import { Still } from '@/ui/layout/Still';
import { CloseIcon } from './CloseIcon';
import { EnableCardHeader } from './EnableCardHeader';
import { EnableCardSection } from './EnableCardSection';
import { screenMessages as messages } from './messages';
import { PaymentDetailsSection } from './PaymentDetailsSection';
import { useEnableCard } from './useEnableCard';
import { ENABLE_CARD_SECTION_BUTTON_TYPE, useEnableCardButton } from './useEnableCardButton';
import { useReviewTracking } from './useReviewTracking';
import { VouchersSection } from './VouchersSection';

/** The last look at a purchase: from here the card is enabled, and the customer goes shopping. */
export function EnableCardScreen() {
  const { params } = useRoute();
  const [purchase, setPurchase] = useState({ params, count: 0 });
  // The next purchase may open in the same screen. A new key lets it start without the state of the last one.
  if (purchase.params !== params) setPurchase({ params, count: purchase.count + 1 });
  return <Purchase key={purchase.count} />;
}

function Purchase() {
  const { isLeaving, ...purchase } = useEnableCard();
  return (
    // While the page fades out, what may be spent is fetched anew. That would turn the page into a loader.
    <Still isStill={isLeaving}>
      <Page {...purchase} />
    </Still>
  );
}

function Page({
  stage,
  unlockActive,
  control,
  load,
  close,
}: Omit<ReturnType<typeof useEnableCard>, 'isLeaving'>) {
  const {
    voucher = false,
    rewardsEnabled,
    fromPurchaseSelection,
    isVarboAnywhere,
  } = useRouteParams<'ECJEnableCard'>();
  const { enableCardButtonType } = useEnableCardButton();
  const areVouchersOn = useLDFlag(BooleanFlag.VOUCHERS) === true;
  const hasVouchers = areVouchersOn && voucher;
  // If the card is enabled already, the app may not know whether the shop has vouchers: `VouchersSection` finds out.
  const mayHaveVouchers = areVouchersOn && !fromPurchaseSelection && !isVarboAnywhere;
  const isUnlockRewarded = useSelector(customerRewardsEnabledSelector);
  const isReady = stage === 'ready';
  const isSettled = useIsSettled([stage, control.cardUnlocked].join(), true);
  useReviewTracking({ isShown: isReady, unlockActive, hasVouchers });

  if (!isReady) {
    return (
      <ScreenBox colorMode="light" expanded insetTopEnabled insetBottomEnabled>
        <CloseIcon onPress={close} />
        {stage === 'failed' ? (
          <Box expanded justifyContent="center" p="l">
            <LoadFailure message={messages.cardNotChecked} onRetry={load} />
          </Box>
        ) : (
          <LoadingIndicator fullscreen colorMode="light" />
        )}
      </ScreenBox>
    );
  }

  // In a store, without a wallet on the phone, customers use the card itself: nothing is left to be pressed.
  const isDone =
    unlockActive && enableCardButtonType === ENABLE_CARD_SECTION_BUTTON_TYPE.INSTORE_NON_ANIMATED_BUTTON;
  return (
    <PerformanceMeasureView screenName={RouteNames.ECJ_ENABLE_CARD}>
      <ScreenBox expanded insetTopEnabled backgroundColor={colors.paleGreen}>
        <ScrollView contentContainerStyle={styles.content}>
          <View style={styles.header}>
            <CloseIcon onPress={close} />
            <EnableCardHeader unlockActive={unlockActive} />
          </View>
          {(hasVouchers || mayHaveVouchers) && <VouchersSection isPromised={hasVouchers} />}
          <PaymentDetailsSection
            rewardsEnabled={unlockActive ? isUnlockRewarded : rewardsEnabled === true}
            testID="enable-card-screen-payment-details-container"
          />
          {Platform.OS === 'ios' && <View style={styles.belowEnd} />}
        </ScrollView>
        <ScreenBox colorMode="light" insetBottomEnabled style={styles.footer}>
          {!isDone && (
            <Box
              justifyContent="center"
              minHeight={80}
              ph="l"
              pv="m"
              pointerEvents={isSettled ? 'auto' : 'none'}
              testID="enable-card-button-container"
            >
              <EnableCardSection {...control} enableCardButtonType={enableCardButtonType} />
            </Box>
          )}
        </ScreenBox>
      </ScreenBox>
    </PerformanceMeasureView>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, backgroundColor: colors.lightGrey },
  header: {
    marginBottom: 16,
    backgroundColor: colors.paleGreen,
    boxShadow: `0px 4px 3px ${generateOpacity(colors.slate, 0.1)}`,
  },
  // Continues the grey of the page where an iPhone lets customers scroll past its end.
  belowEnd: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: -600,
    height: 600,
    backgroundColor: colors.lightGrey,
  },
  footer: { boxShadow: `0px 4px 10px ${generateOpacity(colors.slate, 0.1)}` },
});
