import { Animated } from 'react-native';
import { ScreenBox } from './ScreenBox';

/** A screen box whose style can follow an `Animated.Value`, such as the height of the keyboard. */
export const AnimatedScreenBox = Animated.createAnimatedComponent(ScreenBox);
