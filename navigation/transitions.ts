import {
  CardStyleInterpolators,
  type StackCardStyleInterpolator,
  type StackNavigationOptions,
  TransitionPresets,
} from '@react-navigation/stack';

const withProgress: StackCardStyleInterpolator = ({ current }) => ({
  cardStyle: { opacity: current.progress },
});

/** How a screen comes and goes where it doesn't just slide in. */
export const transitions = {
  fade: { cardStyleInterpolator: withProgress },
  /** For a flow that stands over everything. */
  modal: TransitionPresets.ModalTransition,
  fromBottom: { cardStyleInterpolator: CardStyleInterpolators.forVerticalIOS },
  none: { animation: 'none' },
} satisfies Record<string, StackNavigationOptions>;
