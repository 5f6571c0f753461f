import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

/** The rounded corners of a style, for a layer that lies upon a box of that style. Nothing when all are square. */
export function cornersOf(style: StyleProp<ViewStyle>): ViewStyle | undefined {
  const {
    borderRadius,
    borderTopLeftRadius = borderRadius,
    borderTopRightRadius = borderRadius,
    borderBottomLeftRadius = borderRadius,
    borderBottomRightRadius = borderRadius,
  } = StyleSheet.flatten(style) ?? {};
  const corners = {
    borderTopLeftRadius,
    borderTopRightRadius,
    borderBottomLeftRadius,
    borderBottomRightRadius,
  };
  return Object.values(corners).some(Boolean) ? corners : undefined;
}
