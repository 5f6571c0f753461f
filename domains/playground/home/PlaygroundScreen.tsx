import { useNavigation } from '@react-navigation/native';
import { useDispatch } from 'react-redux';
import { PURGE } from 'redux-persist';
import { Config } from '@/shared/config/buildConfig';
import { PRODUCTION_ENV } from '@/shared/config/environments';
import { RouteNames } from '@/shared/navigation/routeNames';
import { Button } from '@/ui/controls/Button';
import { Box } from '@/ui/layout/Box';
import { ScrollableBox } from '@/ui/layout/ScrollableBox';
import { OptionListItem } from '@/ui/lists/OptionListItem';
import { StyledText } from '@/ui/text/StyledText';
import { BuildDetail } from './BuildDetail';
import { EnvironmentPicker } from './EnvironmentPicker';

const TOOLS = [
  { label: 'Country Settings', iconName: 'Tools', route: RouteNames.PLAYGROUND_COUNTRY },
  { label: 'Wallet Settings', iconName: 'Tools', route: RouteNames.PLAYGROUND_WALLET },
  { label: 'Other Settings', iconName: 'Tools', route: RouteNames.PLAYGROUND_OTHER },
  { label: 'Clear Secure Store', iconName: 'Lock', route: RouteNames.PLAYGROUND_CLEAR_SECURE_STORE },
  { label: 'Fast Travel', iconName: 'Boost', route: RouteNames.PLAYGROUND_FAST_TRAVEL },
  { label: 'LD Flags', iconName: 'Sun', route: RouteNames.PLAYGROUND_FLAGS },
] as const;

/** Leads developers and testers to the tools that mock data and open screens, and shows which build they have. */
export function PlaygroundScreen() {
  const { navigate } = useNavigation();
  const dispatch = useDispatch();
  // Deletes only the stored state. The running app keeps its own, and stores a slice again when that changes.
  const purge = () => dispatch({ type: PURGE, result: () => {} });

  return (
    <ScrollableBox colorMode="dark" flexGrow={1} pb="l" insetBottomEnabled>
      <StyledText type="LargeTitle" color="white" role="heading" m="m">
        Playground
      </StyledText>
      {TOOLS.map(({ route, ...row }) => (
        <OptionListItem key={route} {...row} onPress={() => navigate(route)} />
      ))}
      <Button
        variant="text"
        title="Purge stored state"
        overrideTextProps={{ color: 'varboGreen' }}
        m="m"
        onPress={purge}
        testID="playground-purge"
      />
      <Box ph="m" gap={16}>
        <BuildDetail name="Branch Name" value={PRODUCTION_ENV.BRANCH_NAME} />
        <BuildDetail name="Commit" value={PRODUCTION_ENV.COMMIT_HASH} />
        <Box horizontal gap={16}>
          <Box flex={3}>
            <EnvironmentPicker />
          </Box>
          <Box flex={2}>
            <BuildDetail name="Version" value={Config.BINARY_VERSION} />
          </Box>
        </Box>
      </Box>
    </ScrollableBox>
  );
}
