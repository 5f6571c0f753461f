/** Without this, a browser paints the logos of fifty banks in one frame while the customer scrolls. */
export const paintedInSight = {
  contentVisibility: 'auto',
  // As high as a bank's tile and the room below it, for tiles that aren't painted yet.
  containIntrinsicHeight: '110px',
  // The ring that marks the keyboard's focus would be cut off at the tile's edge otherwise.
  overflowClipMargin: '8px',
};
