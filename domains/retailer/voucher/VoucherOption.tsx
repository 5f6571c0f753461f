import type { ComponentProps } from 'react';
import { Pressable } from 'react-native';
import { isReadableDate, readDate } from '@/shared/domain/dates';
import type { Voucher } from '@/shared/domain/retailerRecords';
import { colors } from '@/shared/theme/colors';
import { RadioButton } from '@/ui/controls/RadioButton';
import { TouchArea } from '@/ui/controls/TouchArea';
import { Box } from '@/ui/layout/Box';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { StyledFormattedDate } from '@/ui/text/StyledFormattedDate';
import { StyledText } from '@/ui/text/StyledText';
import { ReadMoreExpandable } from '../offers/ReadMoreExpandable';
import { drawerMessages as messages } from './messages';

interface VoucherOptionProps extends ComponentProps<typeof Box> {
  voucher: Voucher;
  selected?: boolean;
  onVoucherPress: () => void;
}

/** A tap anywhere on it selects the voucher. Keyboard and screen reader find one checkbox, and the terms beside it. */
export function VoucherOption({ voucher, selected = false, onVoucherPress, ...card }: VoucherOptionProps) {
  const { code, description, endDate, terms } = voucher;
  // Fainter colours can't be read on the blue.
  const date = { type: 'Caption', color: selected ? 'slate' : 'darkGrey' } as const;
  return (
    <Box
      mb="m"
      borderRadius={12}
      borderWidth={2}
      borderColor={colors.paleBlue}
      backgroundColor={selected ? colors.paleBlue : colors.white}
      testID={`voucher-with-code-${code}-${selected ? 'selected' : 'unselected'}`}
      {...card}
    >
      <Pressable onPress={onVoucherPress} accessible={false} tabIndex={-1}>
        <TouchArea
          role="checkbox"
          aria-checked={selected}
          onPress={onVoucherPress}
          testID={`voucher-with-code-${code}`}
        >
          <Box horizontal centered gap={16} minHeight={44} ph="m" pv="s">
            <Box expanded>
              <StyledText type="BodyBold">{description}</StyledText>
              {isReadableDate(endDate) && (
                <FormattedMessage
                  {...messages.endDate}
                  values={{ endDate: <StyledFormattedDate value={readDate(endDate)} {...date} /> }}
                  {...date}
                />
              )}
            </Box>
            <RadioButton checked={selected} />
          </Box>
        </TouchArea>
        {terms && (
          <ReadMoreExpandable
            title={messages.offerTermsTitle}
            body={terms}
            toggleColor={selected ? 'slate' : undefined}
            trackingContext="vouchers_modal_voucher_terms"
            ph="m"
            pv="s"
          />
        )}
      </Pressable>
    </Box>
  );
}
