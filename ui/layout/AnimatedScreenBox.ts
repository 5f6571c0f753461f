import { Animated } from 'react-native';
import { ScreenBox } from './ScreenBox';

/** A screen box whose style follows the toolkit's own animated values, such as the height of the keyboard. */
export const AnimatedScreenBox = Animated.createAnimatedComponent(ScreenBox);
