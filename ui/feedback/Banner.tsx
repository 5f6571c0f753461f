import type { ReactElement } from 'react';
import type { ThemedColor } from '@/shared/theme/colors';
import { PillButton, type PillButtonProps } from '../controls/PillButton';
import { Icon, type IconName } from '../icons/Icon';
import { Box } from '../layout/Box';
import { StyledText } from '../text/StyledText';
import { type TextValue, useTextValue } from '../text/TextValue';

interface BannerProps extends Omit<React.ComponentProps<typeof Box>, 'children'> {
  title?: TextValue;
  description?: TextValue;
  /** A further line in grey. */
  subDescription?: TextValue;
  /** Colours the title and the description. */
  textColor?: ThemedColor;
  iconName?: IconName;
  iconColor?: ThemedColor;
  /** The call to action. */
  ctaProps?: PillButtonProps | false;
  /** Stands at the far right, for example a button that dismisses the banner. */
  rightItem?: ReactElement;
}

/** A notice as wide as the screen. */
export function Banner({
  title,
  description,
  subDescription,
  textColor,
  iconName,
  iconColor,
  ctaProps,
  rightItem,
  ...strip
}: BannerProps) {
  const texts = {
    title: useTextValue(title),
    description: useTextValue(description),
    subDescription: useTextValue(subDescription),
  };
  return (
    <Box horizontal {...strip}>
      <Box expanded m="m" justifyContent="center">
        <Box horizontal centered mb={texts.description || texts.subDescription ? 'xs' : undefined}>
          {iconName && (
            <Icon
              name={iconName}
              {...iconColor}
              height={18}
              mr={description ? 's' : 'm'}
              testID={['banner-icon', iconName, ...Object.values(iconColor ?? {})].join('-')}
            />
          )}
          <StyledText type="CaptionBold" expanded {...textColor} maxFontSizeMultiplier={LARGEST_FONT}>
            {texts.title}
          </StyledText>
        </Box>
        {texts.description && (
          <StyledText type="Caption" {...textColor} maxFontSizeMultiplier={LARGEST_FONT}>
            {texts.description}
          </StyledText>
        )}
        {texts.subDescription && (
          <StyledText
            type="Caption"
            color="darkGrey"
            colorMode={textColor?.color === 'white' ? 'dark' : 'light'}
            mt="xs"
            maxFontSizeMultiplier={LARGEST_FONT}
          >
            {texts.subDescription}
          </StyledText>
        )}
      </Box>
      {ctaProps && (
        <Box alignSelf="center" maxWidth="45%">
          <PillButton size="small" mr="m" colorMode="light" {...ctaProps} />
        </Box>
      )}
      {rightItem && <Box alignSelf="center">{rightItem}</Box>}
    </Box>
  );
}

/** How far the system's text size may enlarge the texts. More would push the banner's neighbours off the screen. */
const LARGEST_FONT = 1.1;
