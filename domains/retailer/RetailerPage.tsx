import { useIsFocused, useNavigation, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { Platform } from 'react-native';
import { useSelector } from 'react-redux';
import { PerformanceMeasureView } from '@/platform/performanceProfiler';
import { RouteNames } from '@/shared/navigation/routeNames';
import { chosenProductSelector } from '@/state/spend/products/selectors';
import { retailerHasBasketBannerSelector, retailerLogoSelector } from '@/state/spend/retailer/selectors';
import { isChannelInStoreSelector } from '@/state/spend/unlock/selectors';
import { LoadFailure } from '@/ui/feedback/LoadFailure';
import { LoadingIndicator } from '@/ui/feedback/LoadingIndicator';
import { NavHeader } from '@/ui/headers/NavHeader';
import { useIsSettled } from '@/ui/hooks/useIsSettled';
import { useWhen } from '@/ui/hooks/useWhen';
import { Box } from '@/ui/layout/Box';
import { AutoBillingScreenV1 } from './auto-billing/AutoBillingScreenV1';
import { AutoBillingScreenV2 } from './auto-billing/AutoBillingScreenV2';
import { BasketBanner } from './chrome/BasketBanner';
import { DetailsContainer } from './chrome/DetailsContainer';
import { FadeInView } from './chrome/FadeInView';
import { ContinueSection } from './continue/ContinueSection';
import { ChooseHowYouPay } from './how-to-pay/ChooseHowYouPay';
import { ReadyToShop } from './ready-to-shop/ReadyToShop';
import { UnlockSection } from './unlock/UnlockSection';
import { useSteps } from './useSteps';
import { useStepViews } from './useStepViews';
import { useUnlockPress } from './useUnlockPress';
import { useVisit, type VisitProps } from './useVisit';
import { ChooseWhereToPay } from './where-to-pay/ChooseWhereToPay';

/** One purchase, from the first choice to the enabled card. */
export function RetailerPage(visit: VisitProps) {
  const { isVarboAnywhere } = visit;
  const navigation = useNavigation();
  const route = useRoute();
  const { load, hasLoaded, isAsking, hasFailed, hasBegun, unlockActive } = useVisit(visit);
  const { SUB_SCREENS, step, goOn, turnBack, isWaiting, isSetForAll, activeTab, setActiveTab, isSaving } =
    useSteps({ isVarboAnywhere, unlockActive });
  const { onUnlockPress, unlockIsLoading } = useUnlockPress({ isVarboAnywhere });
  const isInStore = useSelector(isChannelInStoreSelector);
  const logoUrl = useSelector(retailerLogoSelector);
  const isBannerWanted = useSelector(retailerHasBasketBannerSelector);
  const isSettled = useIsSettled([step, unlockActive].join());
  const [isBannerDismissed, setBannerDismissed] = useState(false);
  useStepViews({ SUB_SCREENS, step, unlockActive, hasBegun });

  const isLast = step === SUB_SCREENS.ENABLE_CARD;
  const isChosen = useSelector(chosenProductSelector) !== null;
  // The back end has refused the chosen way to pay: the customer chooses anew, from what is offered now.
  const isRefused = useIsFocused() && isLast && !unlockActive && !isChosen;
  useWhen(isRefused, visit.onOver);
  const hasBanner = isBannerWanted && hasLoaded && !unlockActive && !isBannerDismissed;
  const isLoading = isRefused || (!hasFailed && (!hasLoaded || isSaving));
  const goBack = hasLoaded && turnBack ? turnBack : navigation.goBack;

  const page = (
    <>
      <DetailsContainer
        onRefresh={load}
        logoUrl={isVarboAnywhere ? undefined : logoUrl}
        isLoading={!hasLoaded}
        isAutoBillingScreen={step === SUB_SCREENS.AUTO_BILLING}
        isCrowded={isLast && hasBanner}
        view={[step, unlockActive, hasFailed].join()}
        banner={
          <BasketBanner
            visible={hasBanner}
            onDismiss={() => setBannerDismissed(true)}
            animated={Platform.OS === 'ios'}
          />
        }
      >
        <Box flexGrow={1} testID="retailer-main-section">
          {hasFailed && (
            <Box ph="m" pt="l">
              <LoadFailure onRetry={load} />
            </Box>
          )}
          {/* Not before the page has loaded: after a failure this step would fetch the spend record endlessly. */}
          <FadeInView visible={step === SUB_SCREENS.WHERE_TO_PAY && hasLoaded}>
            <ChooseWhereToPay error={hasFailed} />
          </FadeInView>
          <FadeInView visible={step === SUB_SCREENS.HOW_TO_PAY}>
            <ChooseHowYouPay isVarboAnywhere={isVarboAnywhere} error={hasFailed} />
          </FadeInView>
          <FadeInView visible={step === SUB_SCREENS.AUTO_BILLING}>
            {isSetForAll ? (
              <AutoBillingScreenV2
                isVarboAnywhere={isVarboAnywhere}
                activeTab={activeTab}
                setActiveTab={setActiveTab}
              />
            ) : (
              <AutoBillingScreenV1 isVarboAnywhere={isVarboAnywhere} />
            )}
          </FadeInView>
          <FadeInView visible={isLast}>
            <ReadyToShop isVarboAnywhere={isVarboAnywhere} unlockActive={unlockActive} />
          </FadeInView>
        </Box>
      </DetailsContainer>
      <Box pointerEvents={isSettled ? 'auto' : 'none'}>
        {isLast ? (
          <UnlockSection
            isInStore={isInStore}
            isVarboAnywhere={isVarboAnywhere}
            unlockActive={unlockActive}
            onButtonPress={onUnlockPress}
            // Without an answer the card may be enabled already, so the button stays disabled.
            isLoading={unlockIsLoading || isAsking || hasFailed}
          />
        ) : (
          <ContinueSection
            activeTab={activeTab}
            screenIndex={step}
            isVarboAnywhere={isVarboAnywhere}
            isWaiting={isWaiting}
            onButtonPress={goOn}
          />
        )}
      </Box>
    </>
  );

  return (
    <PerformanceMeasureView screenName={RouteNames.RETAILER_ANYWHERE} interactive={hasLoaded}>
      <Box colorMode="light" expanded>
        <NavHeader navigation={navigation} route={route} page={step} onBack={goBack} />
        {isLoading ? (
          <LoadingIndicator fullscreen colorMode="light" testID="retailer-loading-indicator" />
        ) : (
          page
        )}
      </Box>
    </PerformanceMeasureView>
  );
}
