import { useTheme } from 'styled-components/native';
import { type ColorMode, type ColorName, getColorValue } from '@/shared/theme/colors';
import { Box } from '@/ui/layout/Box';

/** The height of a dot, in points. */
export const SIZE = 6;
/** The space on each side of a dot, in points. */
export const MARGIN = 2.5;

interface DotProps {
  /** Whether the dot stands for the page that is shown. */
  current?: boolean;
  /** The colour of the current page's dot. All other dots are grey. */
  color?: ColorName;
  colorMode?: ColorMode;
}

export function Dot({ current = false, color = 'slate', colorMode }: DotProps) {
  const theme = useTheme();
  return (
    <Box
      width={current ? 2 * SIZE : SIZE}
      height={SIZE}
      borderRadius={10}
      backgroundColor={current ? getColorValue({ theme, color, colorMode }) : theme.colors.lightGrey}
      style={GAP}
    />
  );
}

const GAP = { marginHorizontal: MARGIN };
