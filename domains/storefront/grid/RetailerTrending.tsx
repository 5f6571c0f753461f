import { useState } from 'react';
import { FadeIn, LinearTransition, SlideOutLeft, SlideOutRight } from 'react-native-reanimated';
import { useSelector } from 'react-redux';
import { trendingRetailersSelector } from '@/state/retailer/selectors';
import { AnimatedSwitch } from '@/ui/controls/AnimatedSwitch';
import { AnimatedBox } from '@/ui/layout/AnimatedBox';
import { Box } from '@/ui/layout/Box';
import type { WidgetProps } from '../list/widgetProps';
import { Band } from '../rows/Band';
import { GroupTitle } from '../rows/GroupTitle';
import { messages } from './messages';
import { RetailerGridSlider } from './RetailerGridSlider';

/** What analytics calls the two lists, in every language. */
const NAMES = { daily: 'Daily', weekly: 'Weekly' };

const enter = FadeIn.duration(300).delay(200);
const leave = { daily: SlideOutLeft.duration(200), weekly: SlideOutRight.duration(200) };

/** The shops that are asked for most: today's, or this week's. */
export function RetailerTrending({ currentStore, onRetailerPress }: WidgetProps) {
  const groups = useSelector(trendingRetailersSelector);
  const [isWeekly, setIsWeekly] = useState(false);
  const shown = groups.weekly && (isWeekly || !groups.daily) ? 'weekly' : 'daily';
  const group = groups[shown];
  if (!group) return null;

  return (
    <Box colorMode="light" pt="m" pb="s" testID="trending-retailers">
      <Band mb="l" />
      <Box horizontal centered justifyContent="space-between" gap={8} mh="m" mb="m">
        <GroupTitle title={messages.trending} mh="none" style={SHRINKS} testID="trending-retailers-title" />
        <AnimatedSwitch
          value={isWeekly}
          onValueChange={setIsWeekly}
          hidden={!groups.daily || !groups.weekly}
          standard={false}
          size={{ width: 152, height: 32 }}
          thumbPadding={8}
          border
          shadow
          label={{ left: messages.daily, right: messages.weekly }}
          tracking={{
            eventName: 'trending_retailers_toggle_storefront_pressed',
            params: {
              toggle_from_value: NAMES[shown],
              toggle_to_value: NAMES[isWeekly ? 'daily' : 'weekly'],
            },
          }}
          testID={`trending-retailers-switch-${shown}`}
        />
      </Box>
      <AnimatedBox
        key={shown}
        entering={enter}
        exiting={leave[shown]}
        layout={LinearTransition}
        testID={`retailers-trending-${shown}-list`}
      >
        <RetailerGridSlider
          group={group}
          currentStore={currentStore}
          onRetailerPress={onRetailerPress}
          trackingPrefix="trending"
          testID="trending-retailer"
        />
      </AnimatedBox>
      <Band mt="l" />
    </Box>
  );
}

const SHRINKS = { flexShrink: 1 };
