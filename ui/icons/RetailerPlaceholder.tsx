import { __iconData as store } from 'lucide-react-native/icons/store';
import { Circle, G, Svg } from 'react-native-svg';
import { colors } from '@/shared/theme/colors';
import { type DrawingProps, GlyphLines } from './Glyph';

/** A shop front on a grey disc, for a retailer without a logo. */
export const RetailerPlaceholder = ({ color: _, ...svg }: DrawingProps) => (
  <Svg {...svg} viewBox="0 0 48 48">
    <Circle cx={24} cy={24} r={24} fill={colors.lightGrey} />
    <G x={12} y={12}>
      <GlyphLines icon={store} color={colors.darkGrey} />
    </G>
  </Svg>
);
