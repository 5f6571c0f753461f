export const ToggleArrayReducerOperations = { TOGGLE: 'TOGGLE', CLEAR: 'CLEAR' } as const;
export const StackReducerOperations = { Pop: 'POP', Push: 'PUSH' } as const;

interface Operation<Item> {
  type: string;
  payload?: Item;
}

/** For `useReducer`: the items that are switched on. */
export function toggleArrayReducer<Item>(items: Item[], { type, payload }: Operation<Item>): Item[] {
  if (type === ToggleArrayReducerOperations.CLEAR) return [];
  if (type !== ToggleArrayReducerOperations.TOGGLE) return items;
  return items.includes(payload as Item)
    ? items.filter((item) => item !== payload)
    : [...items, payload as Item];
}

/** For `useReducer`: a list that grows and shrinks at its end. */
export function StackReducer<Item>(items: Item[], { type, payload }: Operation<Item>): Item[] {
  if (type === StackReducerOperations.Pop) return items.slice(0, -1);
  return type === StackReducerOperations.Push ? [...items, payload as Item] : items;
}
