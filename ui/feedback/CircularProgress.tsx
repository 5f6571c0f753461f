import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Circle, Svg } from 'react-native-svg';
import { useTheme } from 'styled-components/native';
import { type ColorMode, type ColorName, getColorValue } from '@/shared/theme/colors';
import { Box } from '../layout/Box';

interface CircularProgressProps extends ComponentProps<typeof Box> {
  size?: number;
  /** How thick the ring is, in points. */
  width?: number;
  /** How much of the ring is drawn, from 0 to 1. */
  progress?: number;
  /** How much of the ring is drawn faintly under the progress, from 0 to 1. */
  nextProgress?: number;
  alphaValue?: number;
  /** Where the ring begins, in degrees: 90 is the bottom, 270 the top. */
  rotateValue?: number;
  /** "right" is clockwise. */
  progressDirection?: 'left' | 'right';
  color?: ColorName;
  colorMode?: ColorMode;
  /** Colours the disc that the ring lies on. */
  backgroundColor?: ColorName;
  backgroundColorMode?: ColorMode;
  /** In the middle. */
  children?: ReactNode;
}

/** A disc with a ring that shows a share, such as the paid part of a purchase. */
export function CircularProgress({
  size = 50,
  width = 3,
  progress = 0,
  nextProgress = 0,
  alphaValue = 0.4,
  rotateValue = 90,
  progressDirection = 'right',
  color = 'green',
  colorMode = 'dark',
  backgroundColor = 'lightGrey',
  backgroundColorMode,
  children,
  ...box
}: CircularProgressProps) {
  const theme = useTheme();
  const ringColor = getColorValue({ theme, color, colorMode });
  const discColor = getColorValue({ theme, color: backgroundColor, colorMode: backgroundColorMode });
  const centre = size / 2;
  const radius = (size - width) / 2;
  const length = 2 * Math.PI * radius;
  const circle = { cx: centre, cy: centre, r: radius, strokeWidth: width };

  const drawArc = (share: number, opacity: number) => {
    const shown = Math.min(Math.max(share, 0), 1);
    // At zero length the line's round ends would still draw a dot.
    if (shown === 0) return null;
    return (
      <Circle
        {...circle}
        fill="none"
        stroke={ringColor}
        strokeOpacity={opacity}
        strokeLinecap="round"
        strokeDasharray={[length, length]}
        strokeDashoffset={length * (progressDirection === 'right' ? 1 - shown : 1 + shown)}
        transform={`rotate(${rotateValue} ${centre} ${centre})`}
      />
    );
  };

  return (
    <Box {...box}>
      <Box centered justifyContent="center" width={size} height={size}>
        <Svg width={size} height={size} style={StyleSheet.absoluteFill} role="presentation">
          <Circle {...circle} fill={discColor} stroke={discColor} />
          {drawArc(nextProgress, alphaValue)}
          {drawArc(progress, 1)}
        </Svg>
        {children}
      </Box>
    </Box>
  );
}
