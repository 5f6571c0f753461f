import { ImpactFeedbackStyle, impactAsync } from 'expo-haptics';
import { type ComponentProps, useRef, useState } from 'react';
import { useIntl } from 'react-intl';
import { Platform, ScrollView, type ScrollViewInstance, type ViewStyle } from 'react-native';
import {
  TrackingDomain,
  TrackingEventType,
  TrackingFeature,
  TrackingSubFeature,
} from '@/shared/domain/tracking';
import { useMouseDrag } from '@/ui/hooks/useMouseDrag';
import { AnimatedBox } from '@/ui/layout/AnimatedBox';
import { Box } from '@/ui/layout/Box';
import { TextValueWithIntl } from '@/ui/text/TextValue';
import { AnimatedPillButton } from './AnimatedPillButton';
import type { PillSet } from './commonPills';
import { FilterLayout } from './FilterLayout';

interface FilterPillsProps extends ComponentProps<typeof Box> {
  pills: PillSet;
  /** The pills are switches, and those that are on come first. Otherwise they are shortcuts. */
  animated?: boolean;
  /** Called for pills without an `onClick` of their own. */
  defaultClickHandler?: (pill: string) => void;
  /** In the order in which they were switched on. */
  filtersEnabled?: readonly string[];
  toggleFilterEnabled?: (pill: string) => void;
  /** For analytics. */
  screenName: string;
}

const NONE: string[] = [];

/** A row of quick filters. */
export function FilterPills({
  pills,
  animated = false,
  defaultClickHandler,
  filtersEnabled = NONE,
  toggleFilterEnabled,
  screenName,
  ...box
}: FilterPillsProps) {
  const { formatMessage } = useIntl();
  const row = useRef<ScrollViewInstance>(null);
  const [moving, setMoving] = useState<string>();
  useMouseDrag(row);

  const press = (pill: string) => {
    const { onClick = defaultClickHandler, static: isStatic } = pills[pill] ?? {};
    if (animated) {
      setMoving(pill);
      if (Platform.OS === 'ios') impactAsync(ImpactFeedbackStyle.Light);
      row.current?.scrollTo({ x: 0 });
      if (!isStatic) toggleFilterEnabled?.(pill);
    }
    onClick?.(pill);
  };

  const rank = (pill: string) => {
    if (pills[pill]?.static) return -1;
    const index = filtersEnabled.indexOf(pill);
    return index < 0 ? filtersEnabled.length : index;
  };
  const inOrder = Object.entries(pills).sort(([a], [b]) => rank(a) - rank(b));

  return (
    <Box testID="store-filter-pills" {...box}>
      <ScrollView ref={row} horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={ROW}>
        {inOrder.map(([pill, { title, eventName, legacy_event_name, chevron, alwaysSelected }]) => (
          <AnimatedBox
            key={pill}
            ml="s"
            layout={animated ? FilterLayout : undefined}
            zIndex={pill === moving ? 3 : 1}
          >
            <AnimatedPillButton
              pill={pill}
              title={title}
              chevron={chevron}
              selected={animated ? alwaysSelected || filtersEnabled.includes(pill) : undefined}
              onPress={press}
              testID={`filter-pills-${pill}`}
              tracking={{
                eventName,
                params: {
                  button_text: TextValueWithIntl(title, formatMessage),
                  event_type: TrackingEventType.BUTTON_TAP,
                  screen_name: screenName,
                  legacy_event_name,
                  domain: TrackingDomain.MERCHANT,
                  feature: TrackingFeature.STOREFRONT,
                  sub_feature: TrackingSubFeature.CATEGORIES,
                },
              }}
            />
          </AnimatedBox>
        ))}
      </ScrollView>
    </Box>
  );
}

/** As high as the area in which a pill can be hit: a lower row would cut that off. */
const ROW: ViewStyle = { minHeight: 44, alignItems: 'center', paddingLeft: 8, paddingRight: 16 };
