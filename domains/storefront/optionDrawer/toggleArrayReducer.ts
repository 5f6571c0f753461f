export const ToggleArrayReducerOperations = {
  Toggle: 'TOGGLE',
  Clear: 'CLEAR',
  ClearAll: 'CLEAR_ALL',
} as const;

/** Whether a section takes one pick or several. */
export const StateType = { Single: 'SINGLE', Multi: 'MULTI' } as const;
export type StateType = (typeof StateType)[keyof typeof StateType];

/** The values that are picked, by the id of their section. */
export type Picks = Record<number, string[]>;

type Operation =
  | {
      actionType: typeof ToggleArrayReducerOperations.Toggle;
      id: number;
      payload: string;
      sectionType: StateType;
    }
  | { actionType: typeof ToggleArrayReducerOperations.Clear; id: number }
  | { actionType: typeof ToggleArrayReducerOperations.ClearAll };

/** For `useReducer`: the picks of several sections. */
export function toggleArrayReducer(picks: Picks, operation: Operation): Picks {
  switch (operation.actionType) {
    case ToggleArrayReducerOperations.Toggle: {
      const { id, payload, sectionType } = operation;
      const picked = picks[id] ?? [];
      const others = sectionType === StateType.Multi ? picked.filter((value) => value !== payload) : [];
      return { ...picks, [id]: picked.includes(payload) ? others : [...others, payload] };
    }
    case ToggleArrayReducerOperations.Clear:
      return { ...picks, [operation.id]: [] };
    case ToggleArrayReducerOperations.ClearAll:
      return Object.fromEntries(Object.keys(picks).map((id) => [id, []]));
  }
}
