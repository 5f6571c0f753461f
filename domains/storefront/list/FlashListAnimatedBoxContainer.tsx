import type { ComponentProps } from 'react';
import styled from 'styled-components/native';
import { Box } from '@/shared/ui/layout/Box';
import { AbsoluteFillStyle } from '@/shared/ui/layout/styleFragments';
import { FadingBox } from '../FadingBox';

/** Where the list of one tab lies, over or under that of the other. */
export const FlashListAnimatedBoxContainer = (list: ComponentProps<typeof FadingBox>) => (
  <Layer zIndex={list.shown ? 1 : -1}>
    <FadingBox
      expanded
      // The one below stays until it is covered: what both have in common then doesn't flicker.
      style={{ transitionTimingFunction: list.shown ? 'ease' : 'step-end' }}
      {...list}
    />
  </Layer>
);

const Layer = styled(Box)`
  ${AbsoluteFillStyle}
`;
