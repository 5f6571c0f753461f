import { createContext, type ReactNode, useContext, useLayoutEffect } from 'react';
import { Keyboard, Platform, type StyleProp, View, type ViewStyle } from 'react-native';

const CoveredContext = createContext(false);

/** Whether a sheet, a dialog or the loading overlay lies over this part of the app. */
export const useIsCovered = () => useContext(CoveredContext);

interface BeneathProps {
  covered: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

// Browsers need no help here: they go by `aria-modal`, and by where the focus is.
const IS_PHONE = Platform.OS !== 'web';

/** A part of the app that can be covered. When it is, a phone closes its keyboard, and its screen reader skips it. */
export function Beneath({ covered, style, children }: BeneathProps) {
  const isCovered = useIsCovered() || covered;

  useLayoutEffect(() => {
    if (IS_PHONE && covered) Keyboard.dismiss();
  }, [covered]);

  return (
    <CoveredContext value={isCovered}>
      {/* Must stay a view of its own: otherwise, on Android, anything in it with a shadow would lie above a dialog. */}
      <View collapsable={false} aria-hidden={IS_PHONE && covered} style={style}>
        {children}
      </View>
    </CoveredContext>
  );
}
