import { useTheme } from 'styled-components/native';
import { type ColorMode, type ColorName, getColorValue } from '@/shared/theme/colors';
import { Box } from '@/ui/layout/Box';

/** In points. */
export const SIZE = 6;
/** On each side. */
export const MARGIN = 2.5;

interface DotProps {
  /** Stands for the page that is shown. */
  current?: boolean;
  /** Only the dot of the current page has it, the others are grey. */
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
