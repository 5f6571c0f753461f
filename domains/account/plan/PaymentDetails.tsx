import { useNavigation } from '@react-navigation/native';
import { getLast4CardNumberDigits } from '@/domains/card/cardNumber';
import { CardType } from '@/shared/domain/account';
import { RouteNames } from '@/shared/navigation/routeNames';
import { useDebitCard } from '@/state/customer/useDebitCard';
import { LoadingPlaceholder } from '@/ui/feedback/LoadingPlaceholder';
import { Icon, type IconProps } from '@/ui/icons/Icon';
import { Box } from '@/ui/layout/Box';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { paymentMessages as messages } from './messages';
import { StyledSelectableBox } from './StyledSelectableBox';
import { usePlanPrice } from './usePlanPrice';

const MASTERCARD = { name: 'MastercardLogo', testID: 'mastercard' } as const;

const SCHEME_MARKS: Record<CardType, Pick<IconProps, 'name' | 'testID'>> = {
  [CardType.MASTERCARD]: MASTERCARD,
  [CardType.MASTERCARD_OLD]: MASTERCARD,
  [CardType.VISA]: { name: 'VisaLogoLight', testID: 'visa' },
};

/** The debit card from which the plan is paid. */
export function PaymentDetails() {
  const { navigate } = useNavigation();
  const [card, isLoading] = useDebitCard();
  const mark = card && SCHEME_MARKS[card.cardType];
  return (
    <Box mv="m">
      <FormattedMessage {...messages.paymentDetails} type="BodyBold" mh="m" role="heading" aria-level={2} />
      <StyledSelectableBox onPress={() => navigate(RouteNames.ADD_DEBIT_CARD)} testID="update-card-cta">
        {mark && <Icon {...mark} size={20} />}
        <Box expanded>
          <FormattedMessage {...messages.paymentMethod} />
          {isLoading ? (
            <LoadingPlaceholder width={200} height={20} m="none" />
          ) : (
            <FormattedMessage
              {...messages.cardNumber}
              values={{ cardType: card?.cardType, last4Numbers: getLast4CardNumberDigits(card?.cardNumber) }}
              type="Caption"
              color="darkGrey"
            />
          )}
        </Box>
      </StyledSelectableBox>
      <FormattedMessage
        {...messages.afterTrial}
        values={{ price: usePlanPrice() }}
        type="Caption"
        mh="m"
        mt="s"
      />
    </Box>
  );
}
