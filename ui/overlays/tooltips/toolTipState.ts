import type { ReactNode } from 'react';
import type { SpacingKey } from '@/shared/theme/spacing';
import type { SeenToolTips } from './seenToolTips';

/** What the bubble shows. */
export interface ToolTipContent {
  title?: string | null;
  text?: string | null;
  /** How far the pointer lies from the bubble's left edge. */
  arrowPadding?: SpacingKey;
  /** Of the tooltips that wait, the one with the highest priority is next. */
  priority?: number;
}

export interface ToolTipElement extends ToolTipContent {
  label: string;
  /** The target's own content, to be drawn above the dimmed screen. */
  node: ReactNode;
  darkenBackground?: boolean;
}

export interface ToolTipState {
  elements: Record<string, ToolTipElement>;
  seenElements: SeenToolTips;
  /** Whether the device has told which tooltips were seen. Until then none may show. */
  initialised: boolean;
  activeElementLabel: string | null;
  darkenBackground: boolean;
  enabled: boolean;
}

export const INITIAL_STATE: ToolTipState = {
  elements: {},
  seenElements: {},
  initialised: false,
  activeElementLabel: null,
  darkenBackground: false,
  enabled: false,
};

export const Actions = {
  INITIALIZE: 0,
  SET_ENABLED: 1,
  ADD_TOOL_TIP: 2,
  REMOVE_TOOL_TIP: 3,
  SET_OBSOLETE: 4,
  RESET: 5,
} as const;

export type ToolTipAction =
  | { type: typeof Actions.INITIALIZE; payload: { seenElements: SeenToolTips } }
  | { type: typeof Actions.SET_ENABLED; payload: { enabled: boolean } }
  | { type: typeof Actions.ADD_TOOL_TIP; payload: ToolTipElement }
  | { type: typeof Actions.REMOVE_TOOL_TIP; payload: { label: string; markAsSeen?: boolean } }
  | { type: typeof Actions.SET_OBSOLETE; payload: { label: string } }
  | { type: typeof Actions.RESET };

export function reducer(state: ToolTipState, action: ToolTipAction): ToolTipState {
  const changed = change(state, action);
  return changed === state ? state : chooseActive(changed);
}

function change(state: ToolTipState, action: ToolTipAction): ToolTipState {
  const { elements, seenElements } = state;
  switch (action.type) {
    case Actions.INITIALIZE:
      return {
        ...state,
        initialised: true,
        enabled: true,
        seenElements: { ...action.payload.seenElements, ...seenElements },
      };
    case Actions.SET_ENABLED:
      return { ...state, enabled: action.payload.enabled };
    case Actions.ADD_TOOL_TIP:
      return { ...state, elements: { ...elements, [action.payload.label]: action.payload } };
    case Actions.REMOVE_TOOL_TIP: {
      const { label, markAsSeen } = action.payload;
      const { [label]: removed, ...others } = elements;
      if (!removed) return state;
      return {
        ...state,
        elements: others,
        seenElements: markAsSeen ? { ...seenElements, [label]: true } : seenElements,
      };
    }
    // The customer has found the feature without the tooltip, which therefore counts as seen.
    case Actions.SET_OBSOLETE:
      return { ...state, seenElements: { ...seenElements, [action.payload.label]: true } };
    case Actions.RESET:
      return { ...state, elements: {} };
  }
}

/** Keeps the tooltip that shows until it is removed or seen. Then the waiting one with the highest priority follows. */
function chooseActive(state: ToolTipState): ToolTipState {
  const { elements, seenElements, activeElementLabel, initialised } = state;
  const candidates = initialised ? Object.values(elements).filter(({ label }) => !seenElements[label]) : [];
  const active =
    candidates.find(({ label }) => label === activeElementLabel) ??
    candidates.sort((one, other) => (other.priority ?? 0) - (one.priority ?? 0))[0];
  return {
    ...state,
    activeElementLabel: active?.label ?? null,
    darkenBackground: active?.darkenBackground ?? false,
  };
}
