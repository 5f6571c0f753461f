/** In a browser, gestures and scrolling work without special views, so these are the plain ones. */
export { ScrollView, View as GestureHandlerRootView } from 'react-native';
