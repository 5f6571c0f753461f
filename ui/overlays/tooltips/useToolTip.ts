import { useToolTipDispatch, useToolTipState } from './toolTipContexts';
import { Actions, type ToolTipElement } from './toolTipState';

/** Reaches the tooltips from a screen. */
export function useToolTip() {
  const state = useToolTipState();
  const dispatch = useToolTipDispatch();
  return {
    state,
    setToolTipEnabled: (enabled: boolean) => dispatch({ type: Actions.SET_ENABLED, payload: { enabled } }),
    addToolTip: (element: ToolTipElement) => dispatch({ type: Actions.ADD_TOOL_TIP, payload: element }),
    /** One that only waited has not been seen, whatever `markAsSeen` says. */
    removeToolTip: ({ label, markAsSeen }: { label: string; markAsSeen: boolean }) => {
      const wasSeen = markAsSeen && label === state.activeElementLabel;
      dispatch({ type: Actions.REMOVE_TOOL_TIP, payload: { label, markAsSeen: wasSeen } });
    },
    resetToolTips: () => dispatch({ type: Actions.RESET }),
  };
}
