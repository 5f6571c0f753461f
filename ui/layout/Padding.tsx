import { View, type ViewProps } from 'react-native';

interface PaddingProps extends ViewProps {
  paddingTop?: number;
  paddingBottom?: number;
  paddingLeft?: number;
  paddingRight?: number;
}

/** Inner space in points, for the older screens. New ones take `Box`. */
export function Padding({
  paddingTop,
  paddingBottom,
  paddingLeft,
  paddingRight,
  style,
  ...viewProps
}: PaddingProps) {
  return <View {...viewProps} style={[{ paddingTop, paddingBottom, paddingLeft, paddingRight }, style]} />;
}
