import { type StyleProp, View, type ViewStyle } from 'react-native';
import styled from 'styled-components/native';
import { TrackingEventType } from '@/shared/domain/tracking';
import type { ColorMode, ColorName } from '@/shared/theme/colors';
import { type SpacingProps, SpacingStyle } from '@/shared/theme/spacing';
import { Icon, type IconName } from '../icons/Icon';
import { useThemedVariants } from '../layout/useThemedVariants';
import { HitRoom } from './HitRoom';
import { TouchArea, type TouchAreaProps } from './TouchArea';
import { type TrackingProps, useTracking } from './useTracking';

interface TouchableIconProps
  extends Omit<TrackingProps, 'trackingContext'>,
    Pick<TouchAreaProps, 'onPress' | 'disabled' | 'hitSlop'> {
  iconName: IconName;
  /** Whether the icon lies on a light or a dark surface. */
  colorMode: ColorMode;
  color?: ColorName;
  size?: number;
  width?: number;
  height?: number;
  /** What a screen reader says: it can't tell what the icon shows. */
  accessibilityLabel: string;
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
        hitSlop={hitSlop}
        testID={testID}
        aria-label={accessibilityLabel}
        style={AROUND_ICON}
      >
        <HitRoom />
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

/** Keeps the focus ring off the icon without moving the icon. */
const AROUND_ICON: ViewStyle = { alignSelf: 'flex-start', padding: 4, margin: -4 };

/** A button that is nothing but an icon. */
export const TouchableIcon = styled(UnstyledTouchableIcon)<SpacingProps>`
  ${SpacingStyle}
`;
