import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { colors } from '@/shared/theme/colors';
import { HitRoom } from '@/ui/controls/HitRoom';
import { TouchArea } from '@/ui/controls/TouchArea';
import { Box } from '@/ui/layout/Box';
import { handleLayout } from '@/ui/layout/handleLayout';
import { reachable } from '@/ui/layout/reachable';
import type { CardDetails } from '../cardDetails';
import { AnimatedHandle } from '../face/AnimatedHandle';
import { CARD_WIDTH } from '../face/cardSize';
import { VarboCardDetails } from '../face/VarboCardDetails';
import { useScaleToFit } from '../ShrinkToFit';

/** How long the panel takes to open or close, in milliseconds. */
export const ANIMATION_DURATION = 300;

interface DetailsPanelProps {
  cardDetails?: CardDetails;
  isOpen: boolean;
  onTapHandle: () => void;
}

/** The panel with the card's details. Its top edge lies under the card, and a tap on its handle opens it. */
export function DetailsPanel({ cardDetails, isOpen, onTapHandle }: DetailsPanelProps) {
  const [listHeight, setListHeight] = useState(0);
  const width = (CARD_WIDTH - 8) * useScaleToFit(CARD_WIDTH);
  const room = useAnimatedStyle(() => ({ height: withTiming(isOpen ? listHeight : 0, TIMING) }));
  const fade = useAnimatedStyle(() => ({ opacity: withTiming(isOpen ? 1 : 0, TIMING) }));
  const state = isOpen ? 'expanded' : 'collapsed';

  return (
    <View style={[styles.panel, { width }]} testID={`expandable-varbo-card-details-container-${state}`}>
      <Animated.View style={[styles.room, room]} {...reachable(isOpen)}>
        <Animated.View style={[styles.list, fade]} onLayout={handleLayout(setListHeight)}>
          <View style={styles.details}>
            <VarboCardDetails cardDetails={cardDetails} onECJ testID="expandable-varbo-card-details" />
          </View>
        </Animated.View>
      </Animated.View>
      <TouchArea
        onPress={onTapHandle}
        pressedStyle={UNCHANGED}
        hitSlop={10}
        aria-label="Card details"
        aria-expanded={isOpen}
        testID="expandable-varbo-card-handle"
      >
        <HitRoom />
        <Box centered mb="m" testID="expandable-varbo-card-handle-container">
          <AnimatedHandle
            width={22}
            height={4}
            direction={isOpen ? 'up' : 'down'}
            animationDuration={ANIMATION_DURATION}
          />
        </Box>
      </TouchArea>
    </View>
  );
}

const TIMING = { duration: ANIMATION_DURATION };
const UNCHANGED = {};
const RADIUS = 12;

const styles = StyleSheet.create({
  panel: {
    marginTop: -RADIUS,
    paddingTop: RADIUS + 20,
    borderBottomLeftRadius: RADIUS,
    borderBottomRightRadius: RADIUS,
    backgroundColor: colors.white,
    boxShadow: '0px 4px 4px rgba(0, 0, 0, 0.1)',
  },
  room: { overflow: 'hidden' },
  list: { position: 'absolute', top: 0, left: 0, right: 0 },
  details: { paddingHorizontal: 16, paddingBottom: 16 },
});
