import { View, type ViewProps } from 'react-native';

interface MarginProps extends ViewProps {
  marginTop?: number;
  marginBottom?: number;
  marginLeft?: number;
  marginRight?: number;
}

/** Outer space in points, for the older screens. New ones take `Box`. */
export function Margin({
  marginTop,
  marginBottom,
  marginLeft,
  marginRight,
  style,
  ...viewProps
}: MarginProps) {
  return <View {...viewProps} style={[{ marginTop, marginBottom, marginLeft, marginRight }, style]} />;
}
