import { createContext } from 'react';
import type { BlurEvent, FocusEvent } from 'react-native';

/** What the fields of a sheet tell it. Outside a sheet nobody listens. */
export const SheetFieldContext = createContext({
  onFocus: (_event: FocusEvent) => {},
  onBlur: (_event: BlurEvent) => {},
});
