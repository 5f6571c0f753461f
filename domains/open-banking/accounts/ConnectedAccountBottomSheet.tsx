import type { ComponentProps } from 'react';
import { type MessageDescriptor, useIntl } from 'react-intl';
import type { ColorName } from '@/shared/theme/colors';
import { Button } from '@/ui/controls/Button';
import { Icon, type IconName } from '@/ui/icons/Icon';
import { Box } from '@/ui/layout/Box';
import { BottomSheetModal } from '@/ui/overlays/BottomSheetModal';
import { StyledText } from '@/ui/text/StyledText';
import { Overlay } from './Overlay';

interface ConnectedAccountBottomSheetProps extends ComponentProps<typeof BottomSheetModal> {
  title: MessageDescriptor;
  description: MessageDescriptor;
  /** This and `institutionName` fill the placeholders in `title` and `description`. */
  expirationDays?: number;
  institutionName?: string;
  iconName: IconName;
  iconColor: ColorName;
  primaryTitle: MessageDescriptor;
  onPressPrimary: () => void;
  secondaryTitle?: MessageDescriptor;
  onPressSecondary?: () => void;
}

/** Asks whether to revoke a consent, or says that Varbo's access was renewed. */
export function ConnectedAccountBottomSheet({
  title,
  description,
  expirationDays,
  institutionName,
  iconName,
  iconColor,
  primaryTitle,
  onPressPrimary,
  secondaryTitle,
  onPressSecondary,
  ...sheet
}: ConnectedAccountBottomSheetProps) {
  const { formatMessage } = useIntl();
  const values = { expirationDays, institutionName };
  return (
    <BottomSheetModal
      {...sheet}
      backdropComponent={Overlay}
      footer={
        <Box ph="m" pv="s" gap={8}>
          <Button title={primaryTitle} onPress={onPressPrimary} />
          {onPressSecondary && (
            <Button variant="secondary" title={secondaryTitle} onPress={onPressSecondary} />
          )}
        </Box>
      }
    >
      <Box centered ph="m" pt="l" pb="m">
        <Icon name={iconName} color={iconColor} colorMode="light" size={48} />
        <StyledText type="Title2Regular" center mt="m" mb="s" role="heading">
          {formatMessage(title, values)}
        </StyledText>
        <StyledText color="darkGrey" center>
          {formatMessage(description, values)}
        </StyledText>
      </Box>
    </BottomSheetModal>
  );
}
