import { useState } from 'react';
import { useKeyboardListener } from './useKeyboardListener';

/** In points, and 0 while it is away. Android doesn't count the system's bar below it. */
export function useKeyboardHeight(): number {
  const [height, setHeight] = useState(0);
  useKeyboardListener({
    onShow: ({ endCoordinates }) => setHeight(endCoordinates.height),
    onHide: () => setHeight(0),
  });
  return height;
}
