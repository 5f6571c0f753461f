import { useIntl } from 'react-intl';
import { Platform } from 'react-native';
import { BiometricType } from '@/platform/biometricTypes';
import { Icon, type IconName } from '@/ui/icons/Icon';
import { Box } from '@/ui/layout/Box';
import { StyledText } from '@/ui/text/StyledText';
import { biometricTypeNames } from './biometrics/messages';
import { useBiometrics } from './biometrics/useBiometrics';
import { PadKey } from './PadKey';
import { usePadKeyboard } from './usePadKeyboard';

interface NumberPadProps {
  disabled: boolean;
  /** Puts the backspace key in place of the biometric key. */
  showBackspace: boolean;
  onBackspacePress: () => void;
  /** Given while the customer may unlock the app with the device's biometrics. */
  onBiometricsPress?: () => void;
  onNumberPress: (digit: number) => void;
  testID: string;
}

const ROWS = [
  [1, 2, 3],
  [4, 5, 6],
  [7, 8, 9],
];

export function NumberPad({
  disabled,
  showBackspace,
  onBackspacePress,
  onBiometricsPress,
  onNumberPress,
  testID,
}: NumberPadProps) {
  const { formatMessage } = useIntl();
  const { type } = useBiometrics();
  usePadKeyboard({
    onDigit: disabled ? undefined : onNumberPress,
    onBackspace: !disabled && showBackspace ? onBackspacePress : undefined,
  });

  const drawDigit = (digit: number) => (
    <PadKey
      key={digit}
      disabled={disabled}
      onPress={() => onNumberPress(digit)}
      testID={`${testID}-${digit}`}
    >
      <StyledText type="LargeTitleRegular" color="forestGreen" maxFontSizeMultiplier={1.3}>
        {digit}
      </StyledText>
    </PadKey>
  );
  const drawAction = () => {
    const key = { disabled, testID: `${testID}-biometrics/backspace` };
    if (showBackspace) {
      return (
        <PadKey {...key} label="Delete" onPress={onBackspacePress}>
          <Icon name="Backspace" color="forestGreen" size={32} testID={`${testID}-backspace`} />
        </PadKey>
      );
    }
    if (type && onBiometricsPress) {
      const { icon, suffix } = BIOMETRIC_ICONS[type];
      return (
        <PadKey {...key} label={formatMessage(biometricTypeNames[type])} onPress={onBiometricsPress}>
          <Icon name={icon} color="forestGreen" size={32} testID={testID + suffix} />
        </PadKey>
      );
    }
    return <Box flex={1} testID={key.testID} />;
  };
  return (
    <Box alignSelf="stretch" ph="l">
      {ROWS.map((digits) => (
        <Box key={digits[0]} horizontal>
          {digits.map(drawDigit)}
        </Box>
      ))}
      <Box horizontal>
        <Box flex={1} testID={`${testID}-null`} />
        {drawDigit(0)}
        {drawAction()}
      </Box>
    </Box>
  );
}

interface BiometricIcon {
  icon: IconName;
  /** The end of the icon's test id. */
  suffix: string;
}

const isAndroid = Platform.OS === 'android';
const finger: BiometricIcon = isAndroid
  ? { icon: 'AndroidFingerprint', suffix: '-android-fingerprint' }
  : { icon: 'Fingerprint', suffix: '-fingerprint' };
const face: BiometricIcon = isAndroid
  ? { icon: 'AndroidFace', suffix: '-android-face' }
  : { icon: 'FaceId', suffix: '-face-id' };

const BIOMETRIC_ICONS: Record<BiometricType, BiometricIcon> = {
  [BiometricType.FINGERPRINT]: finger,
  [BiometricType.FACIAL_RECOGNITION]: face,
  [BiometricType.IRIS]: finger,
};
