import { useIsFocused } from '@react-navigation/native';
import { Platform } from 'react-native';
import { useMixpanelExperiment } from '@/services/useMixpanelExperiment';
import { RouteNames } from '@/shared/navigation/routeNames';
import { useSetOnboardingParamsOnFocus } from '@/ui/headers/useSetOnboardingParamsOnFocus';
import { WelcomeView } from './WelcomeView';

const experiment = { experimentName: 'GB VARBO-10837 WelcomeToVarbo App', variantName: 'V1' };

export function WelcomeToVarboScreen() {
  const isFocused = useIsFocused();
  useMixpanelExperiment(true, experiment);
  useSetOnboardingParamsOnFocus(RouteNames.WELCOME_TO_VARBO);

  // Android would keep drawing the picture and its blur under the next screens.
  if (Platform.OS === 'android' && !isFocused) return null;
  return <WelcomeView isFocused={isFocused} />;
}
