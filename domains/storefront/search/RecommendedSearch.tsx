import { useIntl } from 'react-intl';
import { useSelector } from 'react-redux';
import { mixpanelTrack } from '@/services/analytics';
import type { ECJParams } from '@/shared/domain/ecjParams';
import { formatRewardsType } from '@/shared/domain/money';
import type { RecommendedRetailer } from '@/shared/domain/retailerRecords';
import { customerCurrencySelector } from '@/state/customer/selectors';
import { useWhen } from '@/ui/hooks/useWhen';
import { Box } from '@/ui/layout/Box';
import { SelectableBox } from '@/ui/layout/SelectableBox';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { StyledText } from '@/ui/text/StyledText';
import { Logo } from '../resultList/RetailerResultsItem';
import { messages } from './messages';

interface RecommendedSearchProps {
  retailers: readonly RecommendedRetailer[];
  goToRetailer: (retailer: ECJParams) => void;
}

/** Shops without a fee that are like the one that was found. */
export function RecommendedSearch({ retailers, goToRetailer }: RecommendedSearchProps) {
  const isVisible = retailers.length > 0;
  useWhen(isVisible, () => mixpanelTrack('search_recommendations_retailer_shown'));

  if (!isVisible) return null;
  return (
    <Box colorMode="light" mt="l" testID="recommended-search">
      <FormattedMessage
        {...messages.suggestedForYou}
        type="Title3Regular"
        role="heading"
        color="darkGrey"
        m="m"
        mb="l"
      />
      {retailers.map((retailer) => (
        <Recommended key={retailer.id} retailer={retailer} goToRetailer={goToRetailer} />
      ))}
    </Box>
  );
}

interface RecommendedProps extends Pick<RecommendedSearchProps, 'goToRetailer'> {
  retailer: RecommendedRetailer;
}

function Recommended({ retailer, goToRetailer }: RecommendedProps) {
  const { formatMessage } = useIntl();
  const currency = useSelector(customerCurrencySelector);
  const { id, companyName, companyLogo, dynamicReward } = retailer;
  const rewards =
    dynamicReward &&
    formatMessage(messages.rewards, {
      amount: formatRewardsType(dynamicReward.amount ?? 0, dynamicReward.type, currency),
    });
  return (
    <SelectableBox
      horizontal
      centered
      ph="m"
      pv="s"
      onPress={() => goToRetailer({ retailerId: id, retailerName: companyName, retailerLogo: companyLogo })}
      testID={`btn-recommended-search-${id}`}
    >
      <Logo resizeMode="contain" source={{ uri: companyLogo }} testID="recommended-search-retailer-logo" />
      <StyledText expanded mr="xs">
        {companyName}
      </StyledText>
      <StyledText type="Caption">
        {[rewards?.trim(), formatMessage(messages.noFee)].filter(Boolean).join(' ')}
      </StyledText>
    </SelectableBox>
  );
}
