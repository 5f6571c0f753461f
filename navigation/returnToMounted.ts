import type {
  CommonActions,
  NavigationAction,
  ParamListBase,
  Router,
  StackNavigationState,
} from '@react-navigation/native';

type StackRouter<Action extends NavigationAction> = Router<StackNavigationState<ParamListBase>, Action>;
type NavigateAction = Extract<CommonActions.Action, { type: 'NAVIGATE' }>;

const isNavigate = (action: NavigationAction): action is NavigateAction => action.type === 'NAVIGATE';

/**
 * In a stack with this router `navigate` returns to a screen that is mounted, and closes what lies above it.
 * Without params, that screen comes back as it was left. `push` opens a second copy. So does `navigate` with
 * `pop: false`, but not when the screen is already in front: a double tap opens only one.
 */
export const returnToMounted = <Action extends NavigationAction>(
  router: StackRouter<Action>,
): Partial<StackRouter<Action>> => ({
  getStateForAction(state, action, options) {
    if (!isNavigate(action)) return router.getStateForAction(state, action, options);
    const { name, params, pop } = action.payload;
    const mounted = pop !== false && state.routes.findLast((route) => route.name === name);
    if (!mounted) return router.getStateForAction(state, action, options);
    if (!params) return router.getStateForRouteFocus(state, mounted.key);
    const payload = { ...action.payload, pop: true };
    return router.getStateForAction(state, { ...action, payload }, options);
  },
});
