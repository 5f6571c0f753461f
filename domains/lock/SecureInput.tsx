import { Platform } from 'react-native';
import { useTheme } from 'styled-components/native';
import { Box } from '@/ui/layout/Box';

interface SecureInputProps {
  length: number;
  /** How many digits have been entered. */
  inputLength: number;
  /** Whether biometrics have unlocked the app, which fills all dots. */
  biometricsSucceeded?: boolean;
}

/** Shows a dot for each digit, so that nobody who watches or listens learns the passcode. */
export function SecureInput({ length, inputLength, biometricsSucceeded = false }: SecureInputProps) {
  const { colors } = useTheme();
  const filled = biometricsSucceeded ? length : inputLength;
  return (
    <Box
      horizontal
      alignSelf="stretch"
      justifyContent="center"
      mh="m"
      borderRadius={10}
      // Only iOS needs this to read out the label. On Android it would make a keyboard's focus stop here.
      accessible={Platform.OS === 'ios'}
      collapsable={false}
      role="progressbar"
      aria-label="Passcode"
      aria-valuemin={0}
      aria-valuemax={length}
      aria-valuenow={filled}
      aria-valuetext={`${filled} of ${length}`}
    >
      {Array.from({ length }, (_, index) => index).map((index) => (
        <Box
          key={index}
          width={16}
          height={16}
          mh="s"
          borderRadius={8}
          borderWidth={2}
          borderColor={colors.forestGreen}
          backgroundColor={index < filled ? colors.forestGreen : colors.white}
          testID={index < filled ? 'full-circle' : 'circle'}
        />
      ))}
    </Box>
  );
}
