import { useIntl } from 'react-intl';
import { Text } from 'react-native';
import styled from 'styled-components/native';
import { CREDIT_CARD_MAX_FONT_SIZE_MULTIPLIER } from '@/shared/config/constants';
import type { VirtualCard } from '@/shared/domain/customerRecords';
import { LoadingIndicator } from '@/ui/feedback/LoadingIndicator';
import { Box } from '@/ui/layout/Box';
import { RemoteImage } from '@/ui/retailer/RemoteImage';
import { FONT_CIRCULAR_MEDIUM } from '@/ui/text/fonts';
import { formatPanNo, tellCardNumber } from '../cardNumber';
import { messages } from '../messages';
import { ShrinkToFit } from '../ShrinkToFit';

interface CreditCardImageProps {
  /** In points; 280 by 174 unless given. */
  width?: number;
  height?: number;
  virtualCard?: VirtualCard;
  /** The whole number. Without it the card is masked. */
  unsecurePan?: string;
  unsecureCvv?: string;
  isCardLoading?: boolean;
  /** What a screen reader says before it reads what is written on the card. */
  accessibilityLabel?: string;
  testID?: string;
}

/** The picture of the Varbo card, with its details written over it. */
export function CreditCardImage({
  width,
  height,
  virtualCard,
  unsecurePan,
  unsecureCvv,
  isCardLoading = false,
  accessibilityLabel = 'Varbo Virtual Card',
  testID,
}: CreditCardImageProps) {
  const { formatMessage } = useIntl();
  const size = { width: width || 280, height: height || 174 };
  if (isCardLoading) {
    return (
      <ShrinkToFit {...size}>
        <Box expanded centered justifyContent="center" testID={testID}>
          <LoadingIndicator testID="loading-icon" />
        </Box>
      </ShrinkToFit>
    );
  }

  const lastFour = virtualCard?.PAN?.slice(12, 16) || HIDDEN;
  const number = formatPanNo(unsecurePan ?? HIDDEN.repeat(3) + lastFour);
  const expiry = virtualCard?.cardExpDate ?? '--/--';
  const told = [
    accessibilityLabel,
    `Virtual Card Number ${tellCardNumber(number)}`,
    `Virtual Card Expiry ${expiry}`,
    ...(unsecureCvv ? [`Virtual Card CVV ${unsecureCvv}`] : []),
  ];
  return (
    <ShrinkToFit {...size}>
      <Face role="img" aria-label={told.join(', ')} testID={testID}>
        <Picture source={{ uri: virtualCard?.image }} testID="virtualCard" />
        <Box position="absolute" left={16} bottom={8}>
          <NumberText testID="unsecurePan">{number}</NumberText>
          <Box horizontal gap={16}>
            <Detail title={formatMessage(messages.shortExpiry)} value={expiry} testID="cardExpDate" />
            <Detail title={formatMessage(messages.CVV)} value={unsecureCvv ?? '***'} testID="unsecureCvv" />
          </Box>
        </Box>
      </Face>
    </ShrinkToFit>
  );
}

function Detail({ title, value, testID }: { title: string; value: string; testID: string }) {
  const caption = `${title}: `;
  return (
    <Box horizontal>
      <TitleText>{caption}</TitleText>
      <ValueText testID={testID}>{value}</ValueText>
    </Box>
  );
}

const HIDDEN = '••••';

/** The card is dark even before its picture has loaded, so that the white text on it can be read. */
const Face = styled(Box)`
  flex: 1;
  overflow: hidden;
  border-radius: 10px;
  background-color: ${({ theme }) => theme.colors.forestGreen};
`;

const Picture = styled(RemoteImage)`
  flex: 1;
`;

const CardText = styled(Text).attrs({ maxFontSizeMultiplier: CREDIT_CARD_MAX_FONT_SIZE_MULTIPLIER })`
  color: ${({ theme }) => theme.colors.white};
  font-family: ${FONT_CIRCULAR_MEDIUM};
  letter-spacing: 0.5px;
`;

const NumberText = styled(CardText)`
  font-size: 16px;
  letter-spacing: 1px;
`;

const ValueText = styled(CardText)`
  font-size: 12px;
`;

const TitleText = styled(CardText)`
  margin-top: 2px;
  font-size: 9px;
`;
