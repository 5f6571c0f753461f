import { getFocusedRouteNameFromRoute, useIsFocused } from '@react-navigation/native';
import type { StackHeaderProps } from '@react-navigation/stack';
import { useContext, useState } from 'react';
import { trackInteractionWithMixpanel } from '@/services/analytics';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { TrackingAction, TrackingContext, TrackingItem } from '@/shared/domain/tracking';
import { goBack } from '@/shared/navigation/navigation';
import { useLDFlag } from '@/state/flags/useLDFlag';
import { HeaderBar } from '@/ui/headers/HeaderBar';
import { useIsSettled } from '@/ui/hooks/useIsSettled';
import { Box } from '@/ui/layout/Box';
import { lazyComponent } from '@/ui/lazyComponent';
import { OnboardingProgressBar } from './OnboardingProgressBar';
import { OnboardingContext } from './OnboardingProvider';
import { getOnboardingChrome, hasOwnChrome } from './onboardingChrome';

// The country picker and the banner load only when needed: the welcome screen, which opens first, shows neither.
const OnboardingCountryPicker = lazyComponent(
  () => import('./OnboardingCountryPicker'),
  'OnboardingCountryPicker',
);
const StatusBanner = lazyComponent(() => import('@/ui/banners/StatusBanner'), 'StatusBanner');

/** The header of an onboarding screen, which slides in and out with it. */
export function OnboardingNavHeader({ route, navigation, back }: StackHeaderProps) {
  const { stagesReached } = useContext(OnboardingContext);
  const totalStages = useLDFlag(BooleanFlag.ONBOARDING_OPTIMISATION) ? 6 : 5;
  const routeName = useRowName(route, navigation);
  const chrome = getOnboardingChrome(routeName);
  const stage = (routeName && stagesReached[routeName]) || chrome.stage;
  const isSettled = useIsSettled(useIsFocused());
  if (!chrome.headerVisible) return null;

  const leave = () => {
    // The second tap of a double tap may come when the screen beneath is in front already. It mustn't close that too.
    if (!isSettled) return;
    trackBack(chrome.backButtonTrackingContext);
    goBack();
  };
  return (
    <Box colorMode="light">
      <HeaderBar
        route={routeName && { name: routeName, params: { sub_feature: chrome.subFeature } }}
        onBack={back && (chrome.leavable || stage > 0) ? leave : undefined}
        right={chrome.countryPickerVisible ? <OnboardingCountryPicker /> : undefined}
      />
      {chrome.progressBarVisible && <OnboardingProgressBar total={totalStages} current={stage} />}
      {chrome.incidentKey && (
        <Box mb="m">
          <StatusBanner componentKey={chrome.incidentKey} />
        </Box>
      )}
    </Box>
  );
}

/** The route whose row in `onboardingChrome.ts` the header follows. */
function useRowName(route: StackHeaderProps['route'], navigation: StackHeaderProps['navigation']) {
  // Asked only once: later, the stack also holds the screens that were opened from this one.
  const [opener] = useState(() =>
    navigation
      .getState()
      .routes.map(({ name }) => name)
      .findLast(hasOwnChrome),
  );
  const name = getFocusedRouteNameFromRoute(route) ?? route.name;
  return hasOwnChrome(name) ? name : opener;
}

function trackBack(context: string) {
  const words = [context, TrackingContext.BACK, TrackingItem.BUTTON, TrackingAction.PRESSED];
  trackInteractionWithMixpanel(undefined, {
    eventName: words.filter(Boolean).join('_'),
    params: { id: 'nav-header-back-btn' },
  });
}
