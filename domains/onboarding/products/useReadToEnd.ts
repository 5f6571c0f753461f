import { useEffect, useRef, useState } from 'react';
import { AccessibilityInfo, type LayoutChangeEvent, Platform, type ScrollViewProps } from 'react-native';

/** How near to its end a text counts as read, in points. */
const NEAR = 40;

/** Whether the end of a scrolled text has been on the screen. A text that needs no scrolling counts as read at once. */
export function useReadToEnd() {
  const [isRead, setRead] = useState(false);
  const seen = useRef({ offset: 0, height: 0, content: 0 });

  const look = (change: Partial<(typeof seen)['current']>) => {
    const { offset, height, content } = Object.assign(seen.current, change);
    if (height > 0 && content > 0 && offset + height >= content - NEAR) setRead(true);
  };

  // A screen reader doesn't have to scroll, so with one the text counts as read. A browser can't tell if one is on.
  useEffect(() => {
    if (Platform.OS === 'web') return;
    AccessibilityInfo.isScreenReaderEnabled().then((isReadAloud) => isReadAloud && setRead(true));
  }, []);

  const scroller = {
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => look({ height: nativeEvent.layout.height }),
    onContentSizeChange: (_, content) => look({ content }),
    onScroll: ({ nativeEvent }) => look({ offset: nativeEvent.contentOffset.y }),
    scrollEventThrottle: 16,
  } satisfies ScrollViewProps;
  return { isRead, scroller, finish: () => setRead(true) };
}
