import type { TextInputChangeEvent } from 'react-native';

/** Where the caret stands in the text that has just been typed. */
export const caretOf = ({ nativeEvent }: TextInputChangeEvent) => nativeEvent.selection?.end;
