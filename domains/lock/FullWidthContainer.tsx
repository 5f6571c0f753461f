import type { ComponentProps } from 'react';
import { useWindowDimensions } from 'react-native';
import { Box } from '@/ui/layout/Box';

/** A page as wide as the window. */
export const FullWidthContainer = (props: ComponentProps<typeof Box>) => (
  <Box centered width={useWindowDimensions().width} {...props} />
);
