import Animated from 'react-native-reanimated';
import { StyledText } from './StyledText';

/** A text that takes animated styles. */
export const AnimatedText = Animated.createAnimatedComponent(StyledText);
