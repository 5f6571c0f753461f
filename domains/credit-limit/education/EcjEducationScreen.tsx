import { useNavigation } from '@react-navigation/native';
import { useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { useSpendLimit } from '@/domains/enable-card/products/useSpendLimit';
import { formatCurrency } from '@/shared/domain/money';
import { RouteNames } from '@/shared/navigation/routeNames';
import { useCountry } from '@/state/app/useCountry';
import { customerCurrencySelector, customerLimitBuilderLimitsSelector } from '@/state/customer/selectors';
import { Button } from '@/ui/controls/Button';
import { Icon } from '@/ui/icons/Icon';
import { Box } from '@/ui/layout/Box';
import { ScreenBox } from '@/ui/layout/ScreenBox';
import { ScrollableBox } from '@/ui/layout/ScrollableBox';
import { RemoteImage } from '@/ui/retailer/RemoteImage';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { EducationTile } from './EducationTile';
import { messages } from './messages';

/** Explains why it pays to search for a shop in the app before buying there. */
export function EcjEducationScreen() {
  const { navigate } = useNavigation();
  const { getS3URL } = useCountry();
  const currency = useSelector(customerCurrencySelector);
  const limits = useSelector(customerLimitBuilderLimitsSelector);
  const [limit] = formatCurrency(currency, limits?.current).split('.');
  const maxPayIn1 = useSpendLimit({ payNow: true });

  return (
    <ScreenBox expanded colorMode="light" insetBottomEnabled pb="m">
      <ScrollableBox bounces={false} showsVerticalScrollIndicator={false} minHeight="100%" centered pb="m">
        <StyledImageContainer>
          <StyledImage source={{ uri: getS3URL({ fileName: 'ecj-education.png' }) }} />
        </StyledImageContainer>
        <Box ph="m" pv="l" gap={8}>
          <FormattedMessage {...messages.title} type="Title3" center role="heading" />
          <FormattedMessage {...messages.subtitle} center />
        </Box>
        <EducationTile
          icon={<Icon name="CreditCardFilled" size={20} color="feeTag" testID="credit-card-icon" />}
          title={messages.lowerFeesTitle}
          subtitle={messages.lowerFeesSubtitle}
          caption={messages.lowerFeesCaption}
          values={{ limit }}
        />
        <EducationTile
          icon={<Icon name="Rewards" size={20} color="rewardTag" testID="rewards-icon" />}
          title={messages.rewardsTitle}
          subtitle={messages.rewardsSubtitle}
          caption={messages.rewardsCaption}
          values={{ maxPayIn1 }}
        />
        <FormattedMessage {...messages.body} center m="m" />
      </ScrollableBox>
      <Button
        title={messages.shopNow}
        onPress={() => navigate(RouteNames.DASHBOARD)}
        mh="m"
        mt="m"
        testID="shop-now-btn"
      />
    </ScreenBox>
  );
}

const StyledImageContainer = styled(Box)`
  width: 100%;
`;

const StyledImage = styled(RemoteImage)`
  width: 100%;
  height: 247px;
`;
