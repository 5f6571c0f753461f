import type { ReactNode } from 'react';
import type { ColorMode } from '@/shared/theme/colors';
import { Box } from '@/ui/layout/Box';
import { StyledText } from '@/ui/text/StyledText';

interface SectionProps {
  title: string;
  /** The colour mode of the surface behind the components. */
  colorMode?: ColorMode;
  /** For components that are as wide as the screen. */
  edgeToEdge?: boolean;
  children: ReactNode;
}

export const Section = ({ title, colorMode = 'light', edgeToEdge = false, children }: SectionProps) => (
  <Box colorMode={colorMode} pv="m" ph={edgeToEdge ? 'none' : 'm'} gap={12}>
    <StyledText
      type="CaptionBold"
      color={colorMode === 'dark' ? 'white' : 'slate'}
      mh={edgeToEdge ? 'm' : 'none'}
      role="heading"
    >
      {title}
    </StyledText>
    {children}
  </Box>
);
