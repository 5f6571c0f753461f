import { formatCardNumber, resolveCardType, tellCardNumber } from '@/domains/card/cardNumber';
import type { DebitCard } from '@/shared/domain/customerRecords';
import { Box } from '@/ui/layout/Box';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { StyledText } from '@/ui/text/StyledText';
import { CardTypeImage } from './CardTypeImage';
import { linkedMessages as messages } from './messages';

/** The debit card that is linked: its scheme, how its number ends, and how long it is good for. */
export function DebitCardRow({ card: { cardType, cardNumber, cardExpDate } }: { card: DebitCard }) {
  const scheme = resolveCardType(cardType);
  return (
    <Box horizontal centered mh="m">
      <CardTypeImage cardType={cardType} testID="debit-card-image" />
      <Box expanded ml="m">
        <StyledText
          accessibilityLabel={`${scheme} ${tellCardNumber(formatCardNumber(cardNumber))}`}
          testID="debit-card-details"
        >
          {scheme} {formatCardNumber(cardNumber)}
        </StyledText>
        <FormattedMessage
          {...messages.cardExpiresOnDate}
          values={{ date: `${cardExpDate.slice(0, 2)}/${cardExpDate.slice(-2)}` }}
          type="Caption"
          color="darkGrey"
        />
      </Box>
    </Box>
  );
}
