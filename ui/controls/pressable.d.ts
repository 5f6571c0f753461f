import 'react-native';

declare module 'react-native' {
  interface PressableStateCallbackType {
    /** By the mouse, in a browser. */
    readonly hovered?: boolean;
  }
}
