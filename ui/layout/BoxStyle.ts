import { css } from 'styled-components/native';
import { isSpacingProp, type SpacingProps, SpacingStyle } from '@/shared/theme/spacing';
import { isLayoutProp, type LayoutProps, LayoutStyle } from './LayoutStyle';
import { ContainerBackgroundStyle, type SurfaceProps } from './styleFragments';

interface FlowProps {
  horizontal?: boolean;
  vertical?: boolean;
  /** Centres the children on the cross axis or, with `vertical`, on the main axis. */
  centered?: boolean;
  /** Takes the free room. */
  expanded?: boolean;
  /** Shows the edges while a layout is being worked on. */
  debugBorder?: boolean;
}

export type BoxStyleProps = SpacingProps & SurfaceProps & FlowProps & LayoutProps;

/** The styles that a box gets from its props. If two lines set the same style, the later one counts. */
export const BoxStyle = css<BoxStyleProps>`
  ${SpacingStyle}
  ${ContainerBackgroundStyle}
  ${({ horizontal }) => horizontal && 'flex-direction: row;'}
  ${({ vertical }) => vertical && 'flex-direction: column;'}
  ${({ centered, vertical }) => centered && (vertical ? 'justify-content: center;' : 'align-items: center;')}
  ${({ expanded }) => expanded && 'flex: 1 1 0%;'}
  ${({ debugBorder }) => debugBorder && 'border: 1px solid black;'}
  ${LayoutStyle}
`;

const flags = new Set([
  'colorMode',
  'horizontal',
  'vertical',
  'centered',
  'expanded',
  'debugBorder',
  'insets',
  'insetTopEnabled',
  'insetBottomEnabled',
]);

/** Hands the native view no props that `BoxStyle` has turned into styles: it would apply some of them again. */
export const withoutStyleProps = {
  shouldForwardProp: (name: string) => !flags.has(name) && !isSpacingProp(name) && !isLayoutProp(name),
};
