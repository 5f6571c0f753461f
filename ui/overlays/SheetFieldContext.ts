import { createContext } from 'react';
import type { BlurEvent, FocusEvent } from 'react-native';

/** Text fields call these to tell the sheet around them about their focus. Outside a sheet they do nothing. */
export const SheetFieldContext = createContext({
  onFocus: (_event: FocusEvent) => {},
  onBlur: (_event: BlurEvent) => {},
});
