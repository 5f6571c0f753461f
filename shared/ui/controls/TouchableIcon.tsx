import { type Insets, type StyleProp, View, type ViewStyle } from 'react-native';
import styled from 'styled-components/native';
import { TrackingEventType } from '@/shared/domain/tracking';
import { Icon, type IconName } from '../icons/Icon';
import { useThemedVariants } from '../layout/useThemedVariants';
import type { ColorMode, ColorName } from '../theme/colors';
import { type SpacingProps, SpacingStyle } from '../theme/spacing';
import { TouchArea } from './TouchArea';
import { type TrackingProps, useTracking } from './useTracking';

interface TouchableIconProps extends Omit<TrackingProps, 'trackingContext'> {
  iconName: IconName;
  /** Of the surface that the icon lies on. */
  colorMode: ColorMode;
  color?: ColorName;
  size?: number;
  width?: number;
  height?: number;
  onPress?: () => void;
  disabled?: boolean;
  hitSlop?: Insets;
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
}

function UnstyledTouchableIcon({
  iconName,
  colorMode,
  color,
  size,
  width,
  height,
  onPress,
  disabled,
  hitSlop,
  testID = 'touchable-icon',
  accessibilityLabel,
  tracking,
  trackingProperties,
  style,
}: TouchableIconProps) {
  const { touchableVariant } = useThemedVariants(colorMode);
  const trackTap = useTracking({ testID, tracking, trackingProperties });

  const press = () => {
    trackTap({ clicked: { buttonType: 'icon', event_type: TrackingEventType.BUTTON_TAP } });
    onPress?.();
  };

  return (
    <View style={style}>
      <TouchArea
        borderless
        rippleColor={touchableVariant.rippleColor}
        onPress={press}
        disabled={disabled}
        testID={testID}
        aria-label={accessibilityLabel}
        style={reachBeyond(hitSlop)}
      >
        <Icon
          name={iconName}
          colorMode={colorMode}
          color={color ?? touchableVariant.foregroundColorName}
          size={size}
          width={width}
          height={height}
        />
      </TouchArea>
    </View>
  );
}

/** Widens what can be touched without moving the icon. Browsers know no hit slop, so it is real space. */
function reachBeyond({ top = 0, bottom = 0, left = 0, right = 0 }: Insets = {}): ViewStyle {
  return {
    alignSelf: 'flex-start',
    paddingTop: REACH + top,
    paddingBottom: REACH + bottom,
    paddingLeft: REACH + left,
    paddingRight: REACH + right,
    marginTop: -REACH - top,
    marginBottom: -REACH - bottom,
    marginLeft: -REACH - left,
    marginRight: -REACH - right,
  };
}

const REACH = 4;

/** A button that is nothing but an icon. */
export const TouchableIcon = styled(UnstyledTouchableIcon)<SpacingProps>`
  ${SpacingStyle}
`;
