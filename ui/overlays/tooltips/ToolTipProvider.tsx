import { type ReactNode, useEffect, useReducer, useRef } from 'react';
import { getAsyncSeenToolTips, type SeenToolTips, setAsyncSeenToolTips } from './seenToolTips';
import { ToolTipRenderer } from './ToolTipRenderer';
import { ToolTipDispatchContext, ToolTipStateContext } from './toolTipContexts';
import { Actions, INITIAL_STATE, reducer } from './toolTipState';

/** Keeps the app's hints and draws the one that shows. The device remembers which ones have been seen. */
export function ToolTipProvider({ children }: { children: ReactNode }) {
  const [state, dispatch] = useReducer(reducer, INITIAL_STATE);
  const { seenElements, initialised } = state;
  const stored = useRef<SeenToolTips>({});

  useEffect(() => {
    getAsyncSeenToolTips().then((seen) => {
      stored.current = seen;
      dispatch({ type: Actions.INITIALIZE, payload: { seenElements: seen } });
    });
  }, []);

  useEffect(() => {
    // Labels are never taken away: if each is stored already, there is nothing to write.
    const isStored = Object.keys(seenElements).every((label) => stored.current[label]);
    if (!initialised || isStored) return;
    stored.current = seenElements;
    setAsyncSeenToolTips(seenElements);
  }, [seenElements, initialised]);

  return (
    <ToolTipDispatchContext value={dispatch}>
      <ToolTipStateContext value={state}>
        <ToolTipRenderer>{children}</ToolTipRenderer>
      </ToolTipStateContext>
    </ToolTipDispatchContext>
  );
}
