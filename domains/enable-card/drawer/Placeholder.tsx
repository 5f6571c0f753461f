import { FadeIn, FadeOut } from 'react-native-reanimated';
import { colors } from '@/shared/theme/colors';
import { LoadingPlaceholder } from '@/ui/feedback/LoadingPlaceholder';
import { AnimatedBox } from '@/ui/layout/AnimatedBox';
import { Box } from '@/ui/layout/Box';

/** The widths of each row's texts, in points. */
const ROWS = [
  { title: 90, info: 85, detail: 70 },
  { title: 95, info: 80, detail: 65 },
];

/** Stands in for the ways to pay while they are being fetched. */
export const Placeholder = () => (
  <AnimatedBox
    entering={FadeIn}
    exiting={FadeOut}
    ph="m"
    pb="m"
    gap={8}
    testID="ecj-sheet-loading-placeholder"
  >
    {ROWS.map(({ title, info, detail }) => (
      <Row key={title}>
        <Box horizontal centered gap={8}>
          <LoadingPlaceholder width={34} height={34} m="none" />
          <LoadingPlaceholder width={title} height={20} m="none" />
        </Box>
        <Box alignItems="flex-end" gap={4}>
          <LoadingPlaceholder width={info} height={14} m="none" />
          <LoadingPlaceholder width={detail} height={10} m="none" />
        </Box>
      </Row>
    ))}
  </AnimatedBox>
);

const Row = ({ children }: { children: React.ReactNode }) => (
  <Box
    horizontal
    centered
    justifyContent="space-between"
    p="m"
    borderWidth={1}
    borderRadius={10}
    borderColor={colors.emeraldGreen}
  >
    {children}
  </Box>
);
