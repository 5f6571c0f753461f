import { useNavigation } from '@react-navigation/native';
import { useSelector } from 'react-redux';
import { RouteNames } from '@/shared/navigation/routeNames';
import { appSplashScreenHiddenSelector } from '@/state/app/selectors';
import { Button } from '@/ui/controls/Button';
import { Box } from '@/ui/layout/Box';

/** A button that opens the playground, and a mark by which tests know that the splash screen still shows. */
export function TestBuildTools() {
  const { navigate } = useNavigation();
  const isSplashHidden = useSelector(appSplashScreenHiddenSelector);
  return (
    <>
      <Button
        variant="text"
        title="Playground"
        mh="m"
        overrideTextProps={{ color: 'varboGreen' }}
        onPress={() => navigate(RouteNames.PLAYGROUND)}
      />
      {!isSplashHidden && <Box position="absolute" testID="splash-screen-indicator" />}
    </>
  );
}
