import { Platform, type ViewStyle } from 'react-native';

/**
 * For a view that shows a part of its content, which keeps the height that it needs. With 'hidden' a phone would lay the
 * content out no higher than the view. 'scroll' cuts it off there too, and only a browser would let it be scrolled.
 */
export const windowOnContent: ViewStyle = { overflow: Platform.OS === 'web' ? 'hidden' : 'scroll' };
