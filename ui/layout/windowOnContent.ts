import { Platform, type ViewStyle } from 'react-native';

/**
 * For a view that shows only a part of its content and cuts off the rest. On a phone, 'hidden' would also squeeze the
 * content into the view's height. 'scroll' doesn't, but in a browser it would let the customer scroll the content.
 */
export const windowOnContent: ViewStyle = { overflow: Platform.OS === 'web' ? 'hidden' : 'scroll' };
