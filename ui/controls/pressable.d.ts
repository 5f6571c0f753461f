import 'react-native';

declare module 'react-native' {
  interface PressableStateCallbackType {
    /** Whether the mouse is over the control. Only browsers tell. */
    readonly hovered?: boolean;
  }
}
