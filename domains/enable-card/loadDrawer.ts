/** It isn't part of the first script, but has to be there by the first tap on a shop. */
export const loadDrawer = () => import('./drawer/ECJDrawer');
