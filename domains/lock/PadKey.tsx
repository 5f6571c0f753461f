import { type ReactNode, useRef } from 'react';
import { useWindowDimensions } from 'react-native';
import { useTheme } from 'styled-components/native';
import { TouchArea } from '@/ui/controls/TouchArea';
import { Box } from '@/ui/layout/Box';

interface PadKeyProps {
  /** What a screen reader says, for keys that show no text. */
  label?: string;
  onPress: () => void;
  disabled: boolean;
  testID: string;
  children: ReactNode;
}

const MAX_SIZE = 85;

/** Answers as soon as the finger is down. Analytics isn't told of its taps, which would spell the passcode. */
export function PadKey({ label, onPress, disabled, testID, children }: PadKeyProps) {
  const { colors } = useTheme();
  const size = Math.min(useWindowDimensions().height / 10, MAX_SIZE);
  const isAnswered = useRef(false);

  const pressIn = () => {
    isAnswered.current = true;
    onPress();
  };
  // A screen reader presses a key without calling `onPressIn` first.
  const press = () => {
    if (!isAnswered.current) onPress();
    isAnswered.current = false;
  };
  return (
    <Box flex={1} centered mv="xs" testID={testID}>
      <TouchArea
        aria-label={label}
        disabled={disabled}
        onPressIn={pressIn}
        onPress={press}
        pressedStyle={{ backgroundColor: colors.paleGreen }}
        style={{
          width: size,
          height: size,
          borderRadius: size / 2,
          alignItems: 'center',
          justifyContent: 'center',
        }}
      >
        {children}
      </TouchArea>
    </Box>
  );
}
