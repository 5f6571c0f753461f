import { createContext, type Dispatch, useContext } from 'react';
import type { AnimatedRef, SharedValue } from 'react-native-reanimated';
import type { AnimatedBox } from '../../layout/AnimatedBox';
import type { ToolTipAction, ToolTipState } from './toolTipState';

/** Where the target lies in the app. All four are 0 until a target has been measured for the first time. */
export interface ToolTipMeasurement {
  pageX: number;
  pageY: number;
  width: number;
  height: number;
}

export const ToolTipStateContext = createContext<ToolTipState | null>(null);
export const ToolTipDispatchContext = createContext<Dispatch<ToolTipAction> | null>(null);

interface ToolTipRendererValue {
  /** Written on the animation thread by the target that has the active tooltip. */
  measurement: SharedValue<ToolTipMeasurement>;
  /** The app's top left corner. In a browser it may lie anywhere in the window. */
  origin: AnimatedRef<typeof AnimatedBox>;
}
export const ToolTipRendererContext = createContext<ToolTipRendererValue | null>(null);

export function useToolTipState(): ToolTipState {
  const state = useContext(ToolTipStateContext);
  if (!state) throw new Error('useToolTipState must be used within a ToolTipProvider');
  return state;
}

export function useToolTipDispatch(): Dispatch<ToolTipAction> {
  const dispatch = useContext(ToolTipDispatchContext);
  if (!dispatch) throw new Error('useToolTipDispatch must be used within a ToolTipProvider');
  return dispatch;
}

export const useToolTipRenderer = () => useContext(ToolTipRendererContext);
