import type { StyleProp, ViewStyle } from 'react-native';
import { Icon } from '@/shared/ui/icons/Icon';
import { Box } from '@/shared/ui/layout/Box';
import { StyledText } from '@/shared/ui/text/StyledText';
import { type TextValue, useTextValue } from '@/shared/ui/text/TextValue';
import type { ColorName } from '@/shared/ui/theme/colors';
import type { SpacingProps } from '@/shared/ui/theme/spacing';

/** Each is named after its icon. */
export const RetailerTagType = { REWARDS: 'Rewards', VOUCHER: 'Voucher', FEE: 'CreditCardFilled' } as const;
export type RetailerTagType = (typeof RetailerTagType)[keyof typeof RetailerTagType];

const LOOKS: Record<RetailerTagType, { size: number; color: ColorName }> = {
  [RetailerTagType.REWARDS]: { size: 11, color: 'rewardTag' },
  [RetailerTagType.VOUCHER]: { size: 12, color: 'voucherTag' },
  [RetailerTagType.FEE]: { size: 11, color: 'feeTag' },
};

interface RetailerTagProps extends SpacingProps {
  title?: TextValue;
  type: RetailerTagType;
  hidden?: boolean;
  testID?: string;
  style?: StyleProp<ViewStyle>;
}

/** What speaks for a shop, in a few small words. */
export function RetailerTag({ title, type, hidden = false, testID, ...row }: RetailerTagProps) {
  const text = useTextValue(title);
  if (hidden) return null;
  return (
    <Box horizontal centered testID={testID ?? `retailer-tag-${type}`} {...row}>
      <Icon name={type} colorMode="dark" mr="xs" {...LOOKS[type]} />
      <StyledText type="CaptionSmall" style={{ flexShrink: 1 }}>
        {text}
      </StyledText>
    </Box>
  );
}
