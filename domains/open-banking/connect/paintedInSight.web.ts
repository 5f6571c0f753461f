/** Otherwise a browser paints the logos of fifty banks in one frame while the customer scrolls. */
export const paintedInSight = {
  contentVisibility: 'auto',
  // Of a bank's tile, with the room below it.
  containIntrinsicHeight: '110px',
  // For the ring of the keyboard's focus.
  overflowClipMargin: '8px',
};
