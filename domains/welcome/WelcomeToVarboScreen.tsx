import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Platform } from 'react-native';
import { useMixpanelExperiment } from '@/services/useMixpanelExperiment';
import { afterSlide } from '@/shared/device/afterSlide';
import { WelcomeView } from './WelcomeView';

const experiment = { experimentName: 'GB VARBO-10837 WelcomeToVarbo App', variantName: 'V1' };

export function WelcomeToVarboScreen() {
  const isFocused = useIsFocused();
  const [isCovered, setCovered] = useState(false);
  useMixpanelExperiment(true, experiment);

  useEffect(() => {
    if (isFocused) setCovered(false);
    else return afterSlide(() => setCovered(true));
  }, [isFocused]);

  // Android would keep drawing the picture and its blur under the next screens.
  if (Platform.OS === 'android' && isCovered && !isFocused) return null;
  return <WelcomeView isFocused={isFocused} />;
}
