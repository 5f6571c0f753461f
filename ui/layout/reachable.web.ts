/** A browser's Tab key also stops at what can't be seen or tapped, unless it is `inert`. */
export const reachable = (isReachable: boolean) => ({ 'aria-hidden': !isReachable, inert: !isReachable });
