import { getFocusedRouteNameFromRoute } from '@react-navigation/native';
import type { StackHeaderProps } from '@react-navigation/stack';
import { useContext, useState } from 'react';
import { trackInteractionWithMixpanel } from '@/services/analytics';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { TrackingAction, TrackingContext, TrackingItem } from '@/shared/domain/tracking';
import { goBack } from '@/shared/navigation/navigation';
import { useLDFlag } from '@/state/flags/useLDFlag';
import { HeaderBar } from '@/ui/headers/HeaderBar';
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
  // When a stack within the screen moves on, `route` stays the same object: the compiler would keep the old `page`.
  'use no memo';
  const page = getFocusedRouteNameFromRoute(route) ?? route.name;
  const { stagesReached } = useContext(OnboardingContext);
  const totalStages = useLDFlag(BooleanFlag.ONBOARDING_OPTIMISATION) ? 6 : 5;
  const routeName = useRowName(page, navigation);
  const chrome = getOnboardingChrome(routeName);
  const stage = (routeName && stagesReached[routeName]) || chrome.stage;
  if (!chrome.headerVisible) return null;

  const leave = () => {
    trackBack(chrome.backButtonTrackingContext);
    goBack();
  };
  return (
    <Box colorMode="light">
      <HeaderBar
        page={page}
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
function useRowName(page: string, navigation: StackHeaderProps['navigation']) {
  // Asked only once: later, the stack also holds the screens that were opened from this one.
  const [opener] = useState(() =>
    navigation
      .getState()
      .routes.map(({ name }) => name)
      .findLast(hasOwnChrome),
  );
  return hasOwnChrome(page) ? page : opener;
}

function trackBack(context: string) {
  const words = [context, TrackingContext.BACK, TrackingItem.BUTTON, TrackingAction.PRESSED];
  trackInteractionWithMixpanel(undefined, {
    eventName: words.filter(Boolean).join('_'),
    params: { id: 'nav-header-back-btn' },
  });
}
