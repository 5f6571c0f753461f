/** A browser scrolls by itself, and sees a gesture wherever it is made. */
export { ScrollView, View as GestureHandlerRootView } from 'react-native';
