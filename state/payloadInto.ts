/** Makes a reducer case that puts the action's payload into a field of the slice. */
export function payloadInto<State, Field extends keyof State>(field: Field) {
  return (state: State, { payload }: { payload: State[Field] }) => {
    state[field] = payload;
  };
}

/** Makes a reducer case that puts an answer into a field. An answer without content leaves the field as it is. */
export function contentInto<State, Field extends keyof State>(field: Field) {
  return (state: State, { payload }: { payload?: State[Field] }) => {
    if (payload) state[field] = payload;
  };
}
