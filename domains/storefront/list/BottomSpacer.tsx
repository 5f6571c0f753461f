import { Box } from '@/ui/layout/Box';

/** Room below the last group. */
export const BottomSpacer = ({ height }: { height: number }) => <Box colorMode="light" height={height} />;
