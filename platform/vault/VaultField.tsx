import { useEffect, useEffectEvent, useState } from 'react';
import {
  type StyleProp,
  StyleSheet,
  Text,
  type TextInputProps,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import Animated from 'react-native-reanimated';
import { TextInput } from '../TextInput';
import { useKeptCaret } from '../useKeptCaret';
import { collect } from './collector';
import { fieldKinds, type VaultFieldKind } from './fieldKinds';

/** How a screen reader says that the vault refused the field. */
interface Spoken extends Pick<TextInputProps, 'accessibilityHint'> {
  'aria-invalid'?: boolean;
  'aria-describedby'?: string;
}

export interface VaultFieldProps extends Spoken, Pick<TextInputProps, 'onFocus' | 'onBlur'> {
  /** The key under which its value is submitted. */
  name: string;
  /** Names the field. It moves up to make room while the field is focused or holds a text. */
  placeholder: string;
  required?: boolean;
  fontSize?: number;
  fontFamily?: string;
  color?: string;
  placeholderColor?: string;
  paddingHorizontal?: number;
  borderRadius?: number;
  /** The style of the view around the field. */
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** A field whose value stays with the vault. */
export function VaultField({
  kind,
  name,
  placeholder,
  required = false,
  fontSize = 16,
  fontFamily,
  color,
  placeholderColor,
  paddingHorizontal = 0,
  borderRadius,
  style,
  onFocus,
  onBlur,
  ...input
}: VaultFieldProps & { kind: VaultFieldKind }) {
  const { fontScale } = useWindowDimensions();
  const [value, setValue] = useState('');
  const [isFocused, setFocused] = useState(false);
  const read = useEffectEvent(() => value);
  const { format, input: typing } = fieldKinds[kind];
  const typed = useKeptCaret(format, setValue);
  const isRaised = isFocused || value !== '';

  useEffect(
    () =>
      collect({
        name,
        kind,
        required,
        read: () => read(),
        fill: (text) => setValue(format(text)),
      }),
    [name, kind, required, format],
  );

  return (
    <View style={style}>
      <TextInput
        {...typing}
        {...input}
        {...typed}
        value={value}
        onFocus={(event) => {
          setFocused(true);
          onFocus?.(event);
        }}
        onBlur={(event) => {
          setFocused(false);
          onBlur?.(event);
        }}
        aria-label={placeholder}
        style={[
          styles.entry,
          typing.style,
          { fontSize, fontFamily, color, paddingHorizontal, borderRadius, paddingTop: 20 * fontScale },
        ]}
      />
      <Animated.View
        aria-hidden
        style={[
          styles.label,
          SLIDE,
          { left: paddingHorizontal },
          {
            transform: isRaised
              ? [{ translateY: -14 * fontScale }, { scale: 0.7 }]
              : [{ translateY: 0 }, { scale: 1 }],
          },
        ]}
      >
        <Text numberOfLines={1} style={{ fontSize, fontFamily, color: placeholderColor }}>
          {placeholder}
        </Text>
      </Animated.View>
    </View>
  );
}

const SLIDE = { transitionProperty: 'transform', transitionDuration: 150 } as const;

const styles = StyleSheet.create({
  entry: { flex: 1, minWidth: 0, minHeight: 50, paddingBottom: 8, outlineStyle: 'solid', outlineWidth: 0 },
  label: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    right: 0,
    justifyContent: 'center',
    transformOrigin: 'left',
    pointerEvents: 'none',
  },
});
