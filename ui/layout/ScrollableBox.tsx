import type { ComponentProps } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import styled from 'styled-components/native';
import { ScrollView } from '../gestureViews';
import { BoxStyle, type BoxStyleProps, withoutStyleProps } from './BoxStyle';
import { SafeAreaInsetsStyle, type SafeAreaProps, useInsets } from './SafeAreaInsetsStyle';

interface ScrollableProps extends ComponentProps<typeof ScrollView> {
  style?: StyleProp<ViewStyle>;
}

/** `style` applies to the content. The scroll view itself takes only the background colour from it. */
export function UnstyledScrollableBox({ style, contentContainerStyle, ...props }: ScrollableProps) {
  const { backgroundColor } = StyleSheet.flatten(style) ?? {};
  return (
    <ScrollView
      {...props}
      style={{ backgroundColor }}
      contentContainerStyle={contentContainerStyle ?? [style, growWithContent]}
    />
  );
}

const growWithContent: ViewStyle = { flexBasis: 'auto', flexShrink: 0 };

export const ScrollableBox = styled(UnstyledScrollableBox)
  .withConfig({
    shouldForwardProp: (name) => name === 'horizontal' || withoutStyleProps.shouldForwardProp(name),
  })
  .attrs<BoxStyleProps & SafeAreaProps>(useInsets)`
  ${BoxStyle}
  ${SafeAreaInsetsStyle}
`;
