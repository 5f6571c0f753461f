import type { ReactNode } from 'react';
import { type MessageDescriptor, useIntl } from 'react-intl';
import { copyText } from '@/shared/device/copyText';
import type { Voucher } from '@/shared/domain/retailerRecords';
import { colors } from '@/shared/theme/colors';
import { Icon } from '@/ui/icons/Icon';
import { Box } from '@/ui/layout/Box';
import { SelectableBox } from '@/ui/layout/SelectableBox';
import { StyledText } from '@/ui/text/StyledText';

interface CopyableVoucherProps {
  voucher: Voucher;
  /** Said once the code is on the clipboard. */
  copied: MessageDescriptor;
  onCopy: () => void;
  /** Under the code. */
  children: ReactNode;
}

/** What a voucher is good for, and its code, which a tap copies. */
export function CopyableVoucher({ voucher, copied, onCopy, children }: CopyableVoucherProps) {
  const { id, code = '', description } = voucher;
  const { formatMessage } = useIntl();
  const copy = () => {
    copyText(code, formatMessage(copied));
    onCopy();
  };

  return (
    <Box gap={8}>
      <StyledText>{description}</StyledText>
      <Box borderRadius={12} borderWidth={2} borderColor={colors.paleBlue} overflow="hidden">
        <SelectableBox
          horizontal
          centered
          justifyContent="space-between"
          gap={8}
          minHeight={44}
          p="m"
          onPress={copy}
          accessibilityLabel={`Copy ${code}`}
          testID={`voucher-code-copy-button-${id}`}
        >
          <StyledText type="BodyBold" style={WRAPPED}>
            {code}
          </StyledText>
          <Icon name="Duplicate" color="slate" />
        </SelectableBox>
        {children}
      </Box>
    </Box>
  );
}

const WRAPPED = { flexShrink: 1 };
