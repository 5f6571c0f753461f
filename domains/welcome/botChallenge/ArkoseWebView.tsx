import { useEffect } from 'react';
import { useWindowDimensions } from 'react-native';
import { interpolate, useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { HtmlFrame } from '@/platform/HtmlFrame';
import { mixpanelTrack } from '@/services/analytics';
import { ArkoseContainer } from './ArkoseContainer';
import { ArkoseHTML } from './ArkoseHTML';
import { useChallengeMessages } from './useChallengeMessages';

interface ArkoseWebViewProps {
  /** Names the app's sign-in or sign-up to the vendor. */
  arkoseKey: string;
  /** Slid in over the screen, for a challenge that the customer has to solve. */
  visible: boolean;
  /** Where a visible challenge rests, in points from the top. */
  maxHeight: number;
  /** No token will come any more. */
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

/** As `Animated.spring` moves with a tension of 25. */
const SPRING = { stiffness: 176, damping: 22, mass: 1 };
