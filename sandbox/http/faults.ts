/** A disturbance: calls are slow, fail or lose their answer, as happens on a real network. */
export interface Fault {
  /** The call to disturb, such as "GET /customer-api/v2/spend". Left out: every call. */
  call?: string;
  /** How many calls it strikes. Left out: all, until the state is reset. */
  times?: number;
  /** The call waits that many milliseconds. */
  delay?: number;
  /** The call isn't served, but answered with this status and `body`. */
  status?: number;
  body?: unknown;
  /** The call is served, but its answer gets lost on the way. */
  loseAnswer?: boolean;
  /** All access tokens run out before the call. */
  expireTokens?: boolean;
}

/** Gives the first fault for a call and counts it as used. `names` are the call's path and its route. */
export function takeFault(faults: Fault[], ...names: (string | undefined)[]): Fault | undefined {
  const fault = faults.find(({ call, times = 1 }) => times > 0 && (!call || names.includes(call)));
  if (fault?.times) fault.times -= 1;
  return fault;
}

/** Thrown in place of the answer if a fault says that it gets lost. */
export class LostAnswer extends Error {
  constructor() {
    super('The answer got lost');
  }
}
