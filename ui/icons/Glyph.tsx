import type { LucideIconData, LucideIconNode } from 'lucide-react-native';
import type { ComponentType } from 'react';
import {
  Circle,
  Ellipse,
  G,
  Line,
  Path,
  Polygon,
  Polyline,
  Rect,
  Svg,
  type SvgProps,
} from 'react-native-svg';
import { colors } from '@/shared/theme/colors';

/** The props of every icon. An icon is drawn in `color`, unless it has colours of its own. */
export interface DrawingProps
  extends Pick<SvgProps, 'width' | 'height' | 'style' | 'testID' | 'accessibilityLabel'> {
  color: string;
}

export interface GlyphShape {
  icon: LucideIconData;
  /** Which of the icon's shapes are filled, by index. The others are drawn as lines on top of them. */
  filled?: number[];
  strokeWidth?: number;
  /** The area that is shown, on the icon's grid of 24 by 24. By default it is the whole grid. */
  viewBox?: string;
}

const shapes: Partial<Record<string, ComponentType<object>>> = {
  circle: Circle,
  ellipse: Ellipse,
  line: Line,
  path: Path,
  polygon: Polygon,
  polyline: Polyline,
  rect: Rect,
};

type GlyphLinesProps = Omit<GlyphShape, 'viewBox'> & { color: string };

/** The shapes of an icon without an `Svg` around them, for use within another drawing. */
export function GlyphLines({ icon, filled = [], strokeWidth = 2, color }: GlyphLinesProps) {
  const fills = icon.node.filter((_, index) => filled.includes(index));
  const lines = icon.node.filter((_, index) => !filled.includes(index));
  return (
    <G fill="none" strokeWidth={strokeWidth} strokeLinecap="round" strokeLinejoin="round">
      {fills.map((node) => drawNode(node, { fill: color, stroke: color }))}
      {lines.map((node) => drawNode(node, { stroke: fills.length ? colorUpon(color) : color }))}
    </G>
  );
}

function drawNode([shape, { key, ...attributes }]: LucideIconNode, look: { fill?: string; stroke: string }) {
  const Shape = shapes[shape];
  return Shape && <Shape key={String(key)} {...look} {...attributes} />;
}

/** The colour of a mark upon a filled shape: white, or slate where the shape itself is white. */
const colorUpon = (fill: string) => (fill === colors.white ? colors.slate : colors.white);

export const Glyph = ({
  viewBox = '0 0 24 24',
  icon,
  filled,
  strokeWidth,
  color,
  ...svg
}: GlyphShape & DrawingProps) => (
  <Svg {...svg} viewBox={viewBox}>
    <GlyphLines icon={icon} filled={filled} strokeWidth={strokeWidth} color={color} />
  </Svg>
);
