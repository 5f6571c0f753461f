import type { ComponentProps, ReactNode } from 'react';
import type { ColorName } from '@/shared/theme/colors';
import { PillButton, type PillButtonProps } from '../controls/PillButton';
import { Icon, type IconName } from '../icons/Icon';
import { StyledText } from '../text/StyledText';
import { type TextValue, useTextValue } from '../text/TextValue';
import type { TypographyVariant } from '../text/Typography';
import { Box } from './Box';
import { ElevatedBox } from './ElevatedBox';
import { GradientBackground } from './GradientBackground';

interface CardProps extends ComponentProps<typeof ElevatedBox> {
  iconName?: IconName;
  title: TextValue;
  description?: TextValue;
  descriptionType?: TypographyVariant;
  descriptionColor?: ColorName;
  /** The button at the bottom. */
  buttonProps?: PillButtonProps;
  /** Colours the card's left edge. The colour fades towards the right. */
  gradientColor?: string;
  children?: ReactNode;
}

/** A white card: a title, and below it a description, any other content and a button. */
export function Card({
  iconName,
  title,
  description,
  descriptionType = 'Caption',
  descriptionColor,
  buttonProps,
  gradientColor,
  children,
  ...box
}: CardProps) {
  const descriptionText = useTextValue(description);
  const aboveButton = buttonProps && 'xs';
  return (
    <ElevatedBox {...box}>
      {gradientColor && <GradientBackground color={gradientColor} />}
      <Box horizontal centered>
        {iconName && <Icon name={iconName} mr="s" />}
        <StyledText type="BodyBold" expanded>
          {useTextValue(title)}
        </StyledText>
      </Box>
      {descriptionText && (
        <StyledText type={descriptionType} color={descriptionColor} mt="s" mb={aboveButton}>
          {descriptionText}
        </StyledText>
      )}
      {children && (
        <Box mt="s" mb={aboveButton}>
          {children}
        </Box>
      )}
      {buttonProps && (
        <Box horizontal mt="s">
          <PillButton {...buttonProps} />
        </Box>
      )}
    </ElevatedBox>
  );
}
