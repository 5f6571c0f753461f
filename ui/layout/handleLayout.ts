import type { LayoutChangeEvent } from 'react-native';

/** For a view's `onLayout`: hands on its height. */
export const handleLayout = (setHeight: (height: number) => void) => (event: LayoutChangeEvent) =>
  setHeight(event.nativeEvent.layout.height);
