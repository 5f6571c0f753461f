import type { TextStyle } from 'react-native';
import { type CSSObject, css } from 'styled-components/native';

const names = [
  'letterSpacing',
  'textAlign',
  'textDecorationLine',
  'textDecorationStyle',
  'textDecorationColor',
  'textShadowColor',
  'textShadowRadius',
  'textTransform',
] as const;

/** Styles that a text takes as props. */
export type TextStyleProps = Pick<TextStyle, (typeof names)[number] | 'textShadowOffset' | 'fontStyle'>;

export const TextStylePropsStyle = css<TextStyleProps>((props) => {
  const { textShadowOffset: offset } = props;
  return {
    ...Object.fromEntries(names.map((name) => [name, props[name]])),
    textShadowOffset: offset && `${offset.width}px ${offset.height}px`,
  } as CSSObject;
});
