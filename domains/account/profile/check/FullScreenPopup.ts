import styled from 'styled-components/native';
import { Box } from '@/ui/layout/Box';

/** Covers the screen that it stands in, and takes every touch. */
export const FullScreenPopup = styled(Box)`
  position: absolute;
  top: 0;
  left: 0;
  width: 100%;
  height: 100%;
  z-index: 10000;
`;
