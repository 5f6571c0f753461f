import { type ReactNode, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { spacing } from '@/shared/theme/spacing';
import { Box } from './Box';
import { handleLayout } from './handleLayout';

interface PictureRoomProps {
  /** The picture's width divided by its height. Without it the picture takes whatever room there is. */
  aspectRatio?: number;
  /** The picture, which fills the room. */
  children: ReactNode;
}

/** In points. A picture with less height is left out. */
const LOWEST = 60;

/** The room that a page's texts leave for its picture. On a short phone the picture shrinks, or is left out. */
export function PictureRoom({ aspectRatio, children }: PictureRoomProps) {
  const width = useWindowDimensions().width - 2 * spacing.values.m;
  const [isTooLow, setTooLow] = useState(false);
  return (
    <Box
      expanded
      maxHeight={aspectRatio && width / aspectRatio}
      mv="m"
      onLayout={handleLayout((height) => setTooLow(height < LOWEST))}
    >
      {!isTooLow && children}
    </Box>
  );
}
