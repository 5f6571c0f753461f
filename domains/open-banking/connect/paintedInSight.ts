/** Empty: phones need no setting to paint only what is in sight. */
export const paintedInSight = {};
