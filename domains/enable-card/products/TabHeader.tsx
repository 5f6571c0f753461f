import type { ReactElement } from 'react';
import type { MessageDescriptor } from 'react-intl';
import { useSelector } from 'react-redux';
import { formatCurrencyAsWholeNumber } from '@/shared/domain/money';
import type { ColorName } from '@/shared/theme/colors';
import { customerCurrencySelector } from '@/state/customer/selectors';
import { Icon, type IconName } from '@/ui/icons/Icon';
import { Box } from '@/ui/layout/Box';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { tabMessages as messages } from './messages';

/** What each way to pay shows at its top, chosen or not. */
export interface TabHeaderProps {
  icon: IconName;
  title: MessageDescriptor;
  /** The largest purchase, as a text. */
  spendLimit: string;
  /** The smallest purchase, in whole pounds, euros or dollars. */
  spendMinimumLimit?: number;
  /** Stands at the right: the fee, or the rewards. */
  tabInfo: ReactElement;
  testID: string;
}

interface Look {
  color?: ColorName;
  titleTestID: string;
}

export function TabHeader({
  icon,
  title,
  spendLimit,
  spendMinimumLimit,
  tabInfo,
  color,
  titleTestID,
  testID,
}: TabHeaderProps & Look) {
  const currency = useSelector(customerCurrencySelector);
  const minimumAmount = formatCurrencyAsWholeNumber(currency, spendMinimumLimit);
  return (
    <Box horizontal centered justifyContent="space-between" gap={8}>
      <Icon name={icon} size={30} color={color} />
      <Box expanded>
        <FormattedMessage {...title} type="BodyBold" color={color} testID={titleTestID} />
        <FormattedMessage
          {...messages.upTo}
          values={{ spendLimit, minimumAmount, hasMinLimit: minimumAmount !== '' }}
          type="Caption"
          color="darkGrey"
          testID={`${testID}-header-spend-limit`}
        />
      </Box>
      <Box>{tabInfo}</Box>
    </Box>
  );
}
