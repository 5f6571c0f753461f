/** Gestures are seen within the root, and agree with what scrolls there. */
export { GestureHandlerRootView, ScrollView } from 'react-native-gesture-handler';
