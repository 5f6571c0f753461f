import { type ComponentProps, useContext, useEffect, useRef } from 'react';
import { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { trackInteractionWithMixpanel } from '@/services/analytics';
import { TrackingAction, TrackingContext, TrackingItem } from '@/shared/domain/tracking';
import { canGoBack, goBack } from '@/shared/navigation/navigation';
import { HeaderBar } from '@/ui/headers/HeaderBar';
import { OnboardingContext } from '@/ui/headers/OnboardingContext';
import { Icon } from '@/ui/icons/Icon';
import { AnimatedBox } from '@/ui/layout/AnimatedBox';
import { Box } from '@/ui/layout/Box';
import { lazyComponent } from '@/ui/lazyComponent';
import { OnboardingProgressBar } from './OnboardingProgressBar';
import { getOnboardingChrome } from './onboardingChrome';

// The country picker and the banner load only when needed: the welcome screen, which opens first, shows neither.
const OnboardingCountryPicker = lazyComponent(
  () => import('./OnboardingCountryPicker'),
  'OnboardingCountryPicker',
);
const StatusBanner = lazyComponent(() => import('@/ui/banners/StatusBanner'), 'StatusBanner');

/** The longest time between the two taps of a double tap, in milliseconds. */
const DOUBLE_TAP = 400;

interface OnboardingNavHeaderProps
  extends Pick<ComponentProps<typeof HeaderBar>, 'onBack' | 'left' | 'right' | 'mode' | 'transparent'> {
  logo?: boolean;
  logoSize?: number;
}

/** The one header of all onboarding screens. It follows the route that a screen has last set in `OnboardingContext`. */
export function OnboardingNavHeader({
  onBack,
  right,
  logo,
  logoSize = 30,
  ...bar
}: OnboardingNavHeaderProps) {
  // The React compiler would keep an old answer of `canGoBack()`. It has to be asked at every render.
  'use no memo';
  const { currentRouteName, currentStage, totalStages } = useContext(OnboardingContext);
  const chrome = getOnboardingChrome(currentRouteName);
  const leftAt = useRef(0);
  const shrinking = useShrinking(chrome.largeLogo);
  const logoStyle = useAnimatedStyle(() => ({
    transform: [{ translateY: 10 * (1 - shrinking.get()) }, { scale: 1 - 0.4 * shrinking.get() }],
  }));
  const progressStyle = useAnimatedStyle(() => ({ opacity: shrinking.get() }));
  if (!chrome.headerVisible) return null;

  const canLeave = Boolean(onBack) || ((chrome.leavable || currentStage > 0) && canGoBack());
  const leave = () => {
    // Otherwise the second tap of a double tap would close the screen beneath as well.
    if (Date.now() - leftAt.current < DOUBLE_TAP) return;
    leftAt.current = Date.now();
    trackBack(chrome.backButtonTrackingContext);
    (onBack ?? goBack)();
  };
  return (
    <>
      <HeaderBar
        {...bar}
        route={currentRouteName && { name: currentRouteName, params: { sub_feature: chrome.subFeature } }}
        onBack={canLeave ? leave : undefined}
        right={right ?? (chrome.countryPickerVisible ? <OnboardingCountryPicker /> : undefined)}
      >
        {logo && (
          <AnimatedBox
            style={logoStyle}
            accessible
            role="img"
            aria-label="Varbo logo"
            testID="nav-header-logo"
          >
            <Icon name="VarboLogoV" color="green" colorMode="dark" size={logoSize} />
          </AnimatedBox>
        )}
      </HeaderBar>
      {chrome.progressBarVisible && (
        <AnimatedBox style={progressStyle}>
          <OnboardingProgressBar total={totalStages} current={currentStage} />
        </AnimatedBox>
      )}
      {chrome.incidentKey && (
        <Box mb="m">
          <StatusBanner componentKey={chrome.incidentKey} />
        </Box>
      )}
    </>
  );
}

/** A value that moves to 0 for a large logo, which leaves no room for the progress bar, and to 1 for a small one. */
function useShrinking(largeLogo: boolean) {
  const value = useSharedValue(0);
  useEffect(() => {
    value.set(withTiming(largeLogo ? 0 : 1, { duration: 300, easing: Easing.ease }));
  }, [largeLogo, value]);
  return value;
}

function trackBack(context: string) {
  const words = [context, TrackingContext.BACK, TrackingItem.BUTTON, TrackingAction.PRESSED];
  trackInteractionWithMixpanel(undefined, {
    eventName: words.filter(Boolean).join('_'),
    params: { id: 'nav-header-back-btn' },
  });
}
