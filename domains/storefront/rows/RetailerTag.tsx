import type { StyleProp, ViewStyle } from 'react-native';
import type { ColorName } from '@/shared/theme/colors';
import type { SpacingProps } from '@/shared/theme/spacing';
import { Icon } from '@/ui/icons/Icon';
import { Box } from '@/ui/layout/Box';
import { StyledText } from '@/ui/text/StyledText';
import { type TextValue, useTextValue } from '@/ui/text/TextValue';

/** Each value is also the name of the tag's icon. */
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

/** A small label on a shop, such as its fee or its rewards. */
export function RetailerTag({ title, type, hidden = false, testID, ...row }: RetailerTagProps) {
  const text = useTextValue(title);
  if (hidden) return null;
  return (
    <Box horizontal centered maxWidth="100%" testID={testID ?? `retailer-tag-${type}`} {...row}>
      <Icon name={type} colorMode="dark" mr="xs" {...LOOKS[type]} />
      <StyledText type="CaptionSmall" style={{ flexShrink: 1 }}>
        {text}
      </StyledText>
    </Box>
  );
}
