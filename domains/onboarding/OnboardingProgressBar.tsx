import type { StyleProp, ViewStyle } from 'react-native';
import { Box } from '@/ui/layout/Box';
import { ProgressBar } from './ProgressBar';

interface OnboardingProgressBarProps {
  /** How many segments there are. */
  total: number;
  /** How many of them are filled. */
  current: number;
  style?: StyleProp<ViewStyle>;
}

/** One segment for each stage of the registration. */
export const OnboardingProgressBar = ({ total, current, style }: OnboardingProgressBarProps) => (
  <Box
    horizontal
    mh="s"
    style={style}
    accessible
    role="progressbar"
    aria-label="Progress"
    aria-valuemin={0}
    aria-valuemax={total}
    aria-valuenow={Math.min(current, total)}
  >
    {Array.from({ length: total }, (_, index) => index + 1).map((stage) => (
      <ProgressBar
        key={stage}
        colorMode="dark"
        totalStages={1}
        currentStage={stage <= current ? 1 : 0}
        style={SEGMENT}
      />
    ))}
  </Box>
);

const SEGMENT: ViewStyle = { flex: 1, marginHorizontal: 8, borderRadius: 2 };
