import { useSelector } from 'react-redux';
import { getCurrencySymbol } from '@/shared/domain/money';
import { customerCurrencySelector } from '@/state/customer/selectors';
import { Icon } from '@/ui/icons/Icon';
import { Box } from '@/ui/layout/Box';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { StyledText } from '@/ui/text/StyledText';
import { messages } from './messages';
import type { Feature } from './productFeatures';

/** One thing that the product line offers. */
export function ProductFeature({ message, icon = 'CheckFlat', comingSoon = false }: Feature) {
  const currencySymbol = getCurrencySymbol(useSelector(customerCurrencySelector));
  return (
    <Box horizontal centered mt="m" role="listitem">
      <Icon name={icon} size={16} color="forestGreen" mr="s" />
      <StyledText type="Subheadline" style={WRAPPED}>
        <FormattedMessage {...messages[message]} values={{ currencySymbol }} type="Subheadline" />
        {comingSoon && ' '}
        {comingSoon && <FormattedMessage {...messages.comingSoon} type="Subheadline" color="forestGreen" />}
      </StyledText>
    </Box>
  );
}

const WRAPPED = { flexShrink: 1 };
