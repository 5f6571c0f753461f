import {
  CardStyleInterpolators,
  type StackCardStyleInterpolator,
  type StackNavigationOptions,
  TransitionPresets,
} from '@react-navigation/stack';
import { Platform } from 'react-native';

const withProgress: StackCardStyleInterpolator = ({ current }) => ({
  cardStyle: { opacity: current.progress },
});

/** How a screen comes and goes where it doesn't just slide in. */
export const transitions = {
  fade: { cardStyleInterpolator: withProgress },
  /** For a flow that covers everything. In a browser the phones' transition would let what is beneath show through. */
  modal:
    Platform.OS === 'web' ? TransitionPresets.ModalSlideFromBottomIOS : TransitionPresets.ModalTransition,
  fromBottom: { cardStyleInterpolator: CardStyleInterpolators.forVerticalIOS },
  none: { animation: 'none' },
} satisfies Record<string, StackNavigationOptions>;
