import type { ComponentProps, ReactElement } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import styled from 'styled-components/native';
import type { ColorMode } from '@/shared/theme/colors';
import { type SpacingProps, SpacingStyle } from '@/shared/theme/spacing';
import { Icon, type IconName, themedIcons } from '../icons/Icon';
import { Box } from '../layout/Box';
import { useThemedVariants } from '../layout/useThemedVariants';
import { type TextValue, useTextValue } from '../text/TextValue';
import { HitRoom } from './HitRoom';
import { Label, type PillSize, Touchable } from './PillButtonFrame';
import { type TrackingProps, useTracking } from './useTracking';

interface UnstyledPillButtonProps extends Pick<TrackingProps, 'testID' | 'tracking'> {
  title?: TextValue;
  /** Without it the pill takes no taps. */
  onPress?: () => void;
  size?: PillSize;
  /** Whether this pill is the chosen one. Leave it out where there is nothing to choose. */
  selected?: boolean;
  /** Chooses the ripple that shows a press on Android: a faint one for "light", a strong one for "dark". */
  colorMode?: ColorMode;
  border?: boolean;
  borderWidth?: number;
  /** Before the label. */
  icon?: ReactElement;
  /** After the label. */
  rightItem?: ReactElement;
  /** An icon after everything else. Icons with colours of their own are left out. */
  iconName?: IconName;
  iconProps?: Omit<ComponentProps<typeof Icon>, 'name'>;
  /** The props of the box around the content. They replace its default margins. */
  contentProps?: ComponentProps<typeof Box>;
  style?: StyleProp<ViewStyle>;
}

export function UnstyledPillButton({
  title,
  onPress,
  size = 'small',
  selected,
  colorMode = 'dark',
  border = false,
  borderWidth = 2,
  icon,
  rightItem,
  iconName,
  iconProps,
  contentProps = { mh: 's', mv: 'xs' },
  testID = 'pill-button',
  tracking,
  style,
}: UnstyledPillButtonProps) {
  const { touchableVariant } = useThemedVariants(colorMode);
  const label = useTextValue(title);
  const trackTap = useTracking({ testID, tracking });

  const press = () => {
    trackTap({ clicked: { label, buttonType: 'pill-button' } });
    onPress?.();
  };

  return (
    <View style={[FITS, style]}>
      <Touchable
        size={size}
        selected={selected}
        border={border}
        widthBorder={borderWidth}
        rippleColor={touchableVariant.rippleColor}
        onPress={onPress && press}
        testID={testID}
      >
        <HitRoom />
        <Box horizontal centered justifyContent="center" {...contentProps}>
          {icon && <Box mr="s">{icon}</Box>}
          <Label size={size} selected={selected}>
            {label}
          </Label>
          {rightItem}
          {iconName && themedIcons.includes(iconName) && <Icon name={iconName} {...iconProps} />}
        </Box>
      </Touchable>
    </View>
  );
}

const FITS: ViewStyle = { maxWidth: '100%' };

export type PillButtonProps = UnstyledPillButtonProps & SpacingProps;

/** A small round-ended button: a filter, or the call to action of a banner. */
export const PillButton = styled(UnstyledPillButton)<SpacingProps>`
  ${SpacingStyle}
`;
