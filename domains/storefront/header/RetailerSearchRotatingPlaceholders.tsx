import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import type { MessageDescriptor } from 'react-intl';
import { View } from 'react-native';
import {
  type SharedValue,
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
  withSpring,
} from 'react-native-reanimated';
import { AbsoluteOpacityContainer } from '@/shared/ui/layout/AbsoluteOpacityContainer';
import { FormattedMessage } from '@/shared/ui/text/FormattedMessage';
import { searchTerms } from './searchTerms';

interface RetailerSearchRotatingPlaceholdersProps {
  /** In points. */
  height: number;
  testID?: string;
}

const TERMS: readonly MessageDescriptor[] = Object.values(searchTerms);
/** A term stays for a second, and the next one takes half a second to come down. */
const TURN = 1500;
const SPRING = { damping: 14, stiffness: 100, mass: 1 };

/** Examples of what can be searched for, one after the other: the first, then the others from the last on. */
export function RetailerSearchRotatingPlaceholders({
  height,
  testID,
}: RetailerSearchRotatingPlaceholdersProps) {
  const isFocused = useIsFocused();
  const isMotionReduced = useReducedMotion();
  const plays = isFocused && !isMotionReduced;
  const [turn, setTurn] = useState(0);
  const position = useSharedValue(0);

  useEffect(() => {
    if (!plays) return;
    const timer = setInterval(() => setTurn((last) => last + 1), TURN);
    return () => clearInterval(timer);
  }, [plays]);

  useEffect(() => {
    position.set(withSpring(turn, SPRING));
  }, [turn, position]);

  return (
    <View style={{ height, overflow: 'hidden' }} testID={testID}>
      <Term key={turn - 1} turn={turn - 1} position={position} height={height} />
      <Term key={turn} turn={turn} position={position} height={height} />
    </View>
  );
}

interface TermProps {
  turn: number;
  /** The turn that is to be seen. Between two, both are. */
  position: SharedValue<number>;
  height: number;
}

function Term({ turn, position, height }: TermProps) {
  const place = useAnimatedStyle(() => ({ transform: [{ translateY: (position.get() - turn) * height }] }));
  const number = (TERMS.length - (turn % TERMS.length)) % TERMS.length;
  return (
    <AbsoluteOpacityContainer vertical centered style={place}>
      <FormattedMessage
        {...TERMS[number]}
        color="darkGrey"
        numberOfLines={1}
        allowFontScaling={false}
        testID={`search-placeholders-rotating-terms-${number}`}
      />
    </AbsoluteOpacityContainer>
  );
}
