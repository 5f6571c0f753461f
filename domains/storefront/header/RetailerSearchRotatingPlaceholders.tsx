import { useEffect, useState } from 'react';
import type { MessageDescriptor } from 'react-intl';
import { View } from 'react-native';
import { type CSSTransitionProperties, linear, useReducedMotion } from 'react-native-reanimated';
import { AnimatedBox } from '@/ui/layout/AnimatedBox';
import { Box } from '@/ui/layout/Box';
import { useIsCovered } from '@/ui/overlays/Beneath';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { useIsInView } from '../inView';
import { searchTerms } from './searchTerms';

interface RetailerSearchRotatingPlaceholdersProps {
  /** In points. */
  height: number;
  testID?: string;
}

const TERMS: readonly MessageDescriptor[] = Object.values(searchTerms);
/** From one term to the next, in milliseconds. */
const TURN = 1500;

/** Which share of its way a spring of damping 14 and stiffness 100 has covered after `time`, in seconds. */
const spring = (time: number) =>
  1 - Math.exp(-7 * time) * (Math.cos(7.14 * time) + 0.98 * Math.sin(7.14 * time));
/** Moves the terms by a CSS transition, because an animation in JavaScript would keep a browser busy. */
const SPRING: CSSTransitionProperties = {
  transitionProperty: 'transform',
  transitionDuration: 800,
  transitionTimingFunction: linear(...Array.from({ length: 17 }, (_, step) => spring(step / 20))),
};

/** Shows example searches one at a time: the first of the list, then the others from the last to the second. */
export function RetailerSearchRotatingPlaceholders({
  height,
  testID,
}: RetailerSearchRotatingPlaceholdersProps) {
  const isInView = useIsInView();
  const isCovered = useIsCovered();
  const isMotionReduced = useReducedMotion();
  const plays = isInView && !isCovered && !isMotionReduced;
  const [turn, setTurn] = useState(0);

  useEffect(() => {
    if (!plays) return;
    const timer = setInterval(() => setTurn((last) => last + 1), TURN);
    return () => clearInterval(timer);
  }, [plays]);

  return (
    <View style={{ height, overflow: 'hidden' }} testID={testID}>
      <AnimatedBox style={[SPRING, { transform: [{ translateY: turn * height }] }]}>
        <Term key={turn - 1} turn={turn - 1} height={height} />
        <Term key={turn} turn={turn} height={height} />
      </AnimatedBox>
    </View>
  );
}

/** Each term stands above the one before it. The whole column moves down to show the next one. */
function Term({ turn, height }: { turn: number; height: number }) {
  const number = (TERMS.length - (turn % TERMS.length)) % TERMS.length;
  return (
    <Box position="absolute" left={0} right={0} top={-turn * height} height={height} justifyContent="center">
      <FormattedMessage
        {...TERMS[number]}
        color="darkGrey"
        numberOfLines={1}
        allowFontScaling={false}
        testID={`search-placeholders-rotating-terms-${number}`}
      />
    </Box>
  );
}
