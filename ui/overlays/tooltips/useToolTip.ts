import { useToolTipDispatch, useToolTipState } from './toolTipContexts';
import { Actions, type ToolTipElement } from './toolTipState';

/** Lets a screen add and remove tooltips, and switch them on and off. */
export function useToolTip() {
  const state = useToolTipState();
  const dispatch = useToolTipDispatch();
  return {
    state,
    setToolTipEnabled: (enabled: boolean) => dispatch({ type: Actions.SET_ENABLED, payload: { enabled } }),
    addToolTip: (element: ToolTipElement) => dispatch({ type: Actions.ADD_TOOL_TIP, payload: element }),
    /** A tooltip that doesn't show at the moment never counts as seen, whatever `markAsSeen` says. */
    removeToolTip: ({ label, markAsSeen }: { label: string; markAsSeen: boolean }) => {
      const wasSeen = markAsSeen && state.enabled && label === state.activeElementLabel;
      dispatch({ type: Actions.REMOVE_TOOL_TIP, payload: { label, markAsSeen: wasSeen } });
    },
    resetToolTips: () => dispatch({ type: Actions.RESET }),
  };
}
