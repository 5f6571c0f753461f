import { StyleSheet, View, type ViewStyle } from 'react-native';
import type { ThemedColor } from '@/shared/theme/colors';
import { Icon } from './Icon';

const placements = {
  middle: undefined,
  // Half of the mark lies beyond the screen's right edge.
  right: { transform: [{ translateX: '50%' }] },
} satisfies Record<string, ViewStyle | undefined>;

export type LogoPosition = keyof typeof placements;

interface LogoMarkProps extends ThemedColor {
  position: LogoPosition;
}

/** The brand's mark as a faint picture behind a whole screen. It takes no room and no touches. */
export const LogoMark = ({ position, color, colorMode }: LogoMarkProps) => (
  <View style={styles.behind}>
    <Icon
      name="VarboLogoV"
      color={color}
      colorMode={colorMode}
      width="100%"
      height="70%"
      style={[styles.faint, placements[position]]}
    />
  </View>
);

const styles = StyleSheet.create({
  behind: { ...StyleSheet.absoluteFill, justifyContent: 'center', overflow: 'hidden', pointerEvents: 'none' },
  faint: { opacity: 0.12 },
});
