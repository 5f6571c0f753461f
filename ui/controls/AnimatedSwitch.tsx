import type { MessageDescriptor } from 'react-intl';
import type { CSSTransitionProperties } from 'react-native-reanimated';
import styled, { useTheme } from 'styled-components/native';
import { type ColorName, getColorValue } from '@/shared/theme/colors';
import type { SpacingProps } from '@/shared/theme/spacing';
import { AnimatedBox } from '../layout/AnimatedBox';
import { Box } from '../layout/Box';
import { AbsoluteFillStyle } from '../layout/styleFragments';
import { AnimatedText } from '../text/AnimatedText';
import { useTextValue } from '../text/TextValue';
import type { TypographyVariant } from '../text/Typography';
import { HitRoom } from './HitRoom';
import { TouchArea } from './TouchArea';
import { type TrackingProps, useTracking } from './useTracking';

interface AnimatedSwitchProps extends SpacingProps, Pick<TrackingProps, 'testID' | 'tracking'> {
  /** True puts the thumb on the right half. */
  value: boolean;
  /** Called with the new value. The switch only moves when its owner passes that back as `value`. */
  onValueChange: (value: boolean) => void;
  /** By default a white thumb on a track that is green while on. False gives a slate thumb on a white track. */
  standard?: boolean;
  /** The size of the track inside its padding, in points. Labels that need more room make it higher. */
  size?: { width: number; height: number };
  /** The gap between the track's edge and the thumb, in points. */
  thumbPadding?: number;
  thumbColor?: ColorName;
  trackColor?: { active: ColorName; inactive: ColorName };
  border?: boolean;
  shadow?: boolean;
  /** What the two halves stand for. */
  label?: { left: MessageDescriptor; right: MessageDescriptor };
  labelFont?: TypographyVariant;
  /** How far the system's text size can enlarge the labels: 1.2 allows a fifth more. */
  largestLabel?: number;
  hidden?: boolean;
  disabled?: boolean;
  accessibilityLabel?: string;
}

const STANDARD_SIZE = { width: 44, height: 22 };
const STANDARD_TRACK = { active: 'forestGreen', inactive: 'darkGrey' } as const;
const WHITE_TRACK = { active: 'white', inactive: 'white' } as const;

const SLIDE: CSSTransitionProperties = { transitionProperty: 'transform', transitionDuration: 300 };
const RECOLOUR: CSSTransitionProperties = { transitionProperty: 'all', transitionDuration: 200 };

/** A choice between two: on and off, or what the labels say. */
export function AnimatedSwitch({
  value,
  onValueChange,
  standard = true,
  size = STANDARD_SIZE,
  thumbPadding = 3,
  thumbColor = standard ? 'white' : 'slate',
  trackColor = standard ? STANDARD_TRACK : WHITE_TRACK,
  border = false,
  shadow = false,
  label,
  labelFont = standard ? 'Caption' : 'Body',
  largestLabel = 1.2,
  hidden = false,
  disabled = false,
  testID,
  tracking,
  accessibilityLabel,
  ...margins
}: AnimatedSwitchProps) {
  const theme = useTheme();
  const id = testID ?? `animated-switch-${value}`;
  const trackTap = useTracking({ testID: id, tracking });
  const leftText = useTextValue(label?.left);
  const rightText = useTextValue(label?.right);
  if (hidden) return null;

  const press = () => {
    onValueChange(!value);
    trackTap({ clicked: { value: !value, buttonType: 'toggle-button' } });
  };
  const { width, height } = size;
  const rounded = { borderRadius: height / 2 + thumbPadding };
  const colorOf = (color: ColorName) => getColorValue({ theme, color, colorMode: 'light' });
  const font = { type: labelFont, maxFontSizeMultiplier: largestLabel };
  const labelOver = (isThumb: boolean) => ({ color: isThumb ? theme.colors.white : theme.colors.slate });

  return (
    <Box opacity={disabled ? 0.5 : 1} testID="animated-switch" {...margins}>
      <TouchArea
        role="switch"
        aria-checked={value}
        aria-label={accessibilityLabel ?? rightText}
        onPress={press}
        disabled={disabled}
        testID={id}
        style={rounded}
      >
        <HitRoom />
        <Track
          border={border}
          shadow={shadow}
          width={width + 2 * thumbPadding + (border ? 2 : 0)}
          style={[
            RECOLOUR,
            rounded,
            {
              padding: thumbPadding,
              backgroundColor: colorOf(value ? trackColor.active : trackColor.inactive),
            },
          ]}
        >
          <Box width={width} minHeight={height} borderRadius={height / 2} overflow="hidden">
            {/* The thumb is as wide as the track, and the half that lies beyond it is cut off. */}
            <Thumb
              borderRadius={height / 2}
              backgroundColor={colorOf(thumbColor)}
              style={[SLIDE, { transform: [{ translateX: value ? width / 2 : -width / 2 }] }]}
            />
            {label && (
              <Labels minHeight={height}>
                <Label {...font} style={[RECOLOUR, labelOver(!value)]}>
                  {leftText}
                </Label>
                <Label {...font} style={[RECOLOUR, labelOver(value)]}>
                  {rightText}
                </Label>
              </Labels>
            )}
          </Box>
        </Track>
      </TouchArea>
    </Box>
  );
}

const Track = styled(AnimatedBox)<{ border: boolean; shadow: boolean }>`
  ${({ theme, border }) => border && `border: 1px solid ${theme.colors.lightGrey};`}
  ${({ theme, shadow }) => shadow && `box-shadow: 0 4px 4px ${theme.colors.slate}1A;`}
`;

const Thumb = styled(AnimatedBox)`
  ${AbsoluteFillStyle}
`;

/** Hidden from screen readers, which read out the name of the switch. */
const Labels = styled(Box).attrs({ horizontal: true, centered: true, 'aria-hidden': true })``;

const Label = styled(AnimatedText).attrs({ center: true, expanded: true, numberOfLines: 2 })``;
