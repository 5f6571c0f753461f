import type { ViewStyle } from 'react-native';
import { type CSSObject, css } from 'styled-components/native';

const names = [
  'alignItems',
  'alignSelf',
  'backgroundColor',
  'borderColor',
  'borderRadius',
  'borderWidth',
  'bottom',
  'display',
  'flex',
  'flexDirection',
  'flexGrow',
  'flexShrink',
  'flexWrap',
  'gap',
  'height',
  'justifyContent',
  'left',
  'margin',
  'marginBottom',
  'marginLeft',
  'marginRight',
  'marginTop',
  'maxHeight',
  'maxWidth',
  'minHeight',
  'minWidth',
  'opacity',
  'overflow',
  'paddingBottom',
  'paddingTop',
  'position',
  'right',
  'top',
  'width',
  'zIndex',
] as const;

/** Styles that a box takes as props. A length is a number of points, or a text such as "100%". */
export type LayoutProps = Pick<ViewStyle, (typeof names)[number]>;

const layoutNames = new Set<string>(names);
export const isLayoutProp = (name: string) => layoutNames.has(name);

export const LayoutStyle = css<LayoutProps>(({ flex, ...props }) => {
  const given = Object.entries(props).filter(([name]) => isLayoutProp(name));
  // A basis in per cent lets a browser keep the content's height where the parent has none.
  return { ...Object.fromEntries(given), flex: flex ? `${flex} 1 0%` : undefined } as CSSObject;
});
