import { useState } from 'react';
import { useKeyboardListener } from './useKeyboardListener';

/** The keyboard's height in points, 0 while it is closed. Android leaves out the navigation bar below it. */
export function useKeyboardHeight(): number {
  const [height, setHeight] = useState(0);
  useKeyboardListener({
    onShow: ({ endCoordinates }) => setHeight(endCoordinates.height),
    onHide: () => setHeight(0),
  });
  return height;
}
