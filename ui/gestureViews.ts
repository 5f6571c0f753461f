/** On phones, gestures work only within this root view, and only this scroll view shares its touches with them. */
export { GestureHandlerRootView, ScrollView } from 'react-native-gesture-handler';
