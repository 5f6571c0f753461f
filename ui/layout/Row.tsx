import { View, type ViewProps, type ViewStyle } from 'react-native';

interface RowProps extends ViewProps {
  marginTop?: number;
  marginBottom?: number;
  marginLeft?: number;
  marginRight?: number;
  paddingTop?: number;
  paddingBottom?: number;
  background?: string;
  alignHorizontal?: ViewStyle['justifyContent'];
  alignVertical?: ViewStyle['alignItems'];
  flexWrap?: ViewStyle['flexWrap'];
  /** Width of the line above the row. */
  borderTop?: number;
  /** Width of the line below the row. */
  borderBottom?: number;
  borderColor?: string;
}

/** The full-width row of the older screens, which size everything in points. New ones take `Box`. */
export function Row({
  marginTop,
  marginBottom,
  marginLeft,
  marginRight,
  paddingTop,
  paddingBottom,
  background,
  alignHorizontal = 'flex-start',
  alignVertical = 'flex-start',
  flexWrap = 'wrap',
  borderTop = 0,
  borderBottom = 0,
  borderColor = 'transparent',
  style,
  ...viewProps
}: RowProps) {
  const rowStyle: ViewStyle = {
    flexDirection: 'row',
    width: '100%',
    marginTop,
    marginBottom,
    marginLeft,
    marginRight,
    paddingTop,
    paddingBottom,
    backgroundColor: background,
    justifyContent: alignHorizontal,
    alignItems: alignVertical,
    flexWrap,
    borderTopWidth: borderTop,
    borderBottomWidth: borderBottom,
    borderColor,
  };
  return <View {...viewProps} style={[rowStyle, style]} />;
}
