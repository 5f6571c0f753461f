import { StatusBar } from 'expo-status-bar';
import { useState } from 'react';
import { Image, Platform, useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import styled from 'styled-components/native';
import { PerformanceMeasureView } from '@/platform/performanceProfiler';
import { Config } from '@/shared/config/buildConfig';
import { welcomeBackground } from '@/shared/domain/images';
import { TrackingContext } from '@/shared/domain/tracking';
import { RouteNames } from '@/shared/navigation/routeNames';
import { useProfiledNavigation } from '@/shared/navigation/useProfiledNavigation';
import { colors } from '@/shared/theme/colors';
import { ButtonRowBox } from '@/ui/controls/ButtonRowBox';
import { Icon } from '@/ui/icons/Icon';
import { Box } from '@/ui/layout/Box';
import { ScreenBox } from '@/ui/layout/ScreenBox';
import { ScrollableBox } from '@/ui/layout/ScrollableBox';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { messages } from './messages';
import { PaymentExample } from './PaymentExample';
import { TestBuildTools } from './TestBuildTools';

const PICTURE_HEIGHT = 844;
const LARGEST_TOP_INSET = 20;

export function WelcomeView({ isFocused }: { isFocused: boolean }) {
  const { navigate } = useProfiledNavigation();
  const { top } = useSafeAreaInsets();
  const { height } = useWindowDimensions();
  const [backgroundLaidOut, setBackgroundLaidOut] = useState(false);
  // On Android the examples wait for the picture. Without it, their blur would have nothing to blur.
  const hasExamples = backgroundLaidOut || Platform.OS !== 'android';

  return (
    <PerformanceMeasureView screenName={RouteNames.WELCOME_TO_VARBO} interactive={backgroundLaidOut}>
      {/* Set anew at each return: the screen that slides away still has its own, and the last one set counts. */}
      {isFocused && <StatusBar style="light" />}
      <ScreenBox testID="welcome-screen" expanded insetBottomEnabled backgroundColor={colors.forestGreen}>
        <BackgroundImage
          source={welcomeBackground}
          style={{ height: Math.max(height, PICTURE_HEIGHT) }}
          onLayout={() => setBackgroundLaidOut(true)}
        />
        <ScrollableBox
          expanded
          bounces={false}
          justifyContent="space-between"
          paddingTop={Math.min(top, LARGEST_TOP_INSET)}
        >
          <Box centered>
            <Icon name="VarboLogoV" size={54} color="green" colorMode="dark" mt="xxl" />
            <FormattedMessage
              {...messages.twoWaysToPay}
              type="LargeTitle"
              color="white"
              center
              mt="m"
              mb="xl"
              mh="m"
              style={HEADLINE}
              maxFontSizeMultiplier={1.3}
              role="heading"
            />
            {hasExamples && (
              <Box horizontal mt="xl">
                <PaymentExample method="payIn4" ml="l" mr="m" />
                <PaymentExample method="payIn1" ml="m" mr="l" />
              </Box>
            )}
          </Box>
          <Box>
            {Config.IS_TEST_BUILD && <TestBuildTools />}
            <ButtonRowBox
              mh="m"
              mb="m"
              mt="xxxl"
              buttonLeft={{
                title: messages.signIn,
                onPress: () => navigate(RouteNames.SIGN_IN),
                testID: 'welcome-log-in',
                trackingContext: TrackingContext.WELCOME_LOGIN,
              }}
              buttonRight={{
                title: messages.getStarted,
                onPress: () => navigate(RouteNames.SIGN_UP),
                testID: 'welcome-get-started',
                trackingContext: TrackingContext.WELCOME_GET_STARTED,
              }}
            />
          </Box>
        </ScrollableBox>
      </ScreenBox>
    </PerformanceMeasureView>
  );
}

/** Narrow enough to break the headline into two lines of about the same length. */
const HEADLINE = { maxWidth: 300 };

const BackgroundImage = styled(Image).attrs({ resizeMode: 'cover' })`
  position: absolute;
  top: 0;
  width: 100%;
`;
