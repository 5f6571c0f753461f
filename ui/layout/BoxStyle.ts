import { css } from 'styled-components/native';
import { isSpacingProp, type SpacingProps, SpacingStyle } from '@/shared/theme/spacing';
import { isLayoutProp, type LayoutProps, LayoutStyle } from './LayoutStyle';
import { ContainerBackgroundStyle, type SurfaceProps } from './styleFragments';

interface FlowProps {
  horizontal?: boolean;
  vertical?: boolean;
  /** Centres the children across the flow; with `vertical`, along it. */
  centered?: boolean;
  /** Takes the free room. */
  expanded?: boolean;
  /** Shows the edges while a layout is being worked on. */
  debugBorder?: boolean;
}

export type BoxStyleProps = SpacingProps & SurfaceProps & FlowProps & LayoutProps;

/** Everything a box looks like by its props. Later lines win. */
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

/** Keeps what has become style away from the native view, which would read some of it a second time. */
export const withoutStyleProps = {
  shouldForwardProp: (name: string) => !flags.has(name) && !isSpacingProp(name) && !isLayoutProp(name),
};
