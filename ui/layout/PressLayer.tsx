import { type StyleProp, View, type ViewStyle } from 'react-native';
import styled from 'styled-components/native';
import { FadingLayer } from './FadingLayer';
import { AbsoluteFillStyle } from './styleFragments';

interface PressLayerProps {
  pressed: boolean;
  hovered?: boolean;
  /** Lets the layer fade in and out. It then shows only presses, not the mouse. */
  fades?: boolean;
  /** Its opacity while pressed. */
  strength?: number;
  style: StyleProp<ViewStyle>;
}

/** Colours the background of a control while it is pressed or the mouse is on it. */
export function PressLayer({ pressed, hovered, fades = false, strength, style }: PressLayerProps) {
  if (fades) return <FadingLayer shown={pressed} opacity={strength || 0.9} style={style} />;
  if (!pressed && !hovered) return null;
  const opacity = strength ?? 0.105;
  return <Layer style={[style, { opacity: pressed ? opacity : opacity / 2 }]} />;
}

const Layer = styled(View)`
  ${AbsoluteFillStyle}
  pointer-events: none;
`;
