import { type ReactNode, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { spacing } from '@/shared/theme/spacing';
import { Box } from './Box';
import { handleLayout } from './handleLayout';

interface PictureRoomProps {
  /** Of the picture at its full size. Without it the picture takes whatever room there is. */
  aspectRatio?: number;
  /** The picture, which fills the room. */
  children: ReactNode;
}

/** In points. A lower picture shows nothing. */
const LOWEST = 60;

/** What the words of a page leave to its picture. On a short phone the picture shrinks first, and goes in the end. */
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
