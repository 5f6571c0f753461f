import { useEffect } from 'react';
import { useWindowDimensions } from 'react-native';
import { interpolate, useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { HtmlFrame } from '@/platform/HtmlFrame';
import { mixpanelTrack } from '@/services/analytics';
import { ArkoseContainer } from './ArkoseContainer';
import { ArkoseHTML } from './ArkoseHTML';
import { useChallengeMessages } from './useChallengeMessages';

interface ArkoseWebViewProps {
  /** The vendor's key for the app's sign-in or sign-up. */
  arkoseKey: string;
  /** Whether the challenge slides in over the screen, because the customer has to solve it. */
  visible: boolean;
  /** Where a visible challenge rests, in points from the top. */
  maxHeight: number;
  /** Called when the check has failed, so that no token will come. */
  onError: () => void;
}

/** Checks in the background that a person is using the app. */
export function ArkoseWebView({ arkoseKey, visible, maxHeight, onError }: ArkoseWebViewProps) {
  const { height } = useWindowDimensions();
  const shown = useSharedValue(0);
  const slide = useAnimatedStyle(() => ({
    transform: [{ translateY: interpolate(shown.get(), [0, 1], [height, maxHeight]) }],
  }));
  const handleMessage = useChallengeMessages(onError);

  useEffect(() => {
    shown.set(withSpring(visible ? 1 : 0, SPRING));
    if (visible) mixpanelTrack('arkose_challenge_shown');
  }, [visible, shown]);

  return (
    <ArkoseContainer style={slide}>
      <HtmlFrame
        html={ArkoseHTML({ arkoseKey })}
        title="Security check"
        onMessage={handleMessage}
        visible={visible}
        androidLayerType="software"
        testID="bot-challenge"
      />
    </ArkoseContainer>
  );
}

/** Lets the challenge slide in quickly, with hardly any overshoot. */
const SPRING = { stiffness: 176, damping: 22, mass: 1 };
