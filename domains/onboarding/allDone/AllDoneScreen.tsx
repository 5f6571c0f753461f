import { useNavigation } from '@react-navigation/native';
import { css, useReducedMotion } from 'react-native-reanimated';
import { useDispatch, useSelector } from 'react-redux';
import { destinations } from '@/shared/navigation/destinations';
import { navigate } from '@/shared/navigation/navigation';
import { setActiveRouter } from '@/state/auth/actions';
import { authActiveRouterSelector } from '@/state/auth/selectors';
import { ActiveRouter } from '@/state/auth/types';
import { Button } from '@/ui/controls/Button';
import { useDisabledBackNavigation } from '@/ui/hooks/useDisabledBackNavigation';
import { AnimatedBox } from '@/ui/layout/AnimatedBox';
import { Box } from '@/ui/layout/Box';
import { ScreenBox } from '@/ui/layout/ScreenBox';
import { ScrollableBox } from '@/ui/layout/ScrollableBox';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { OnboardingPicture } from '../OnboardingPicture';
import { useOutstandingTasksRefresh } from '../useOutstandingTasksRefresh';
import { messages } from './messages';

/** Tells the customer that nothing is left to set up. */
export function AllDoneScreen() {
  const dispatch = useDispatch();
  const isInApp = useSelector(authActiveRouterSelector) === ActiveRouter.APP;
  const isMotionReduced = useReducedMotion();
  // Otherwise the dashboard would still ask for tasks that are done.
  useOutstandingTasksRefresh();
  useDisabledBackNavigation(useNavigation(), !isInApp);

  const startShopping = () => {
    if (isInApp) navigate(...destinations.dashboard({ hideOutstandingTasks: true }));
    else dispatch(setActiveRouter(ActiveRouter.APP));
  };
  return (
    <ScreenBox colorMode="light" expanded insetTopEnabled={isInApp} insetBottomEnabled>
      <ScrollableBox flexGrow={1} centered justifyContent="center" p="m" bounces={false}>
        <AnimatedBox style={!isMotionReduced && HEARTBEAT}>
          <OnboardingPicture name="Heart" />
        </AnimatedBox>
        <FormattedMessage {...messages.title} type="LargeTitle" center mt="l" mb="m" role="heading" />
        <FormattedMessage {...messages.description} color="darkGrey" center />
      </ScrollableBox>
      <Box m="m">
        <Button title={messages.startShopping} onPress={startShopping} testID="all-done-start-shopping-btn" />
      </Box>
    </ScreenBox>
  );
}

const HEARTBEAT = {
  animationName: css.keyframes({
    from: { transform: [{ scale: 1 }] },
    '20%': { transform: [{ scale: 1.1 }] },
    to: { transform: [{ scale: 1 }] },
  }),
  animationDuration: 1000,
  animationIterationCount: 'infinite',
} as const;
