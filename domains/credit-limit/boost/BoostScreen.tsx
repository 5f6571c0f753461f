import { Toggle } from '@/ui/controls/Toggle';
import { LoadFailure } from '@/ui/feedback/LoadFailure';
import { LoadingIndicator } from '@/ui/feedback/LoadingIndicator';
import { Box } from '@/ui/layout/Box';
import { ScrollableBox } from '@/ui/layout/ScrollableBox';
import { List } from '@/ui/lists/List';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { messages } from './messages';
import { useBoost } from './useBoost';

/** Turns Boost on or off. With it, customers can spend beyond their limit, and pay the excess at the checkout. */
export function BoostScreen() {
  const { isEnabled, isKnown, hasFailed, fetch, toggle } = useBoost();
  if (hasFailed) return <LoadFailure fullscreen onRetry={fetch} />;
  if (!isKnown) return <LoadingIndicator fullscreen colorMode="light" />;
  return (
    <ScrollableBox expanded colorMode="light" bounces={false}>
      <FormattedMessage {...messages.description} m="l" />
      <List.Item
        labelItem={<FormattedMessage {...messages.enabled} />}
        rightItem={
          <Box mr="l">
            <Toggle value={isEnabled} testID="toggle-boost" />
          </Box>
        }
        role="switch"
        aria-checked={isEnabled}
        onPress={toggle}
        colorMode="light"
        bottomBorder
        testID="settings-item-boost"
      />
    </ScrollableBox>
  );
}
