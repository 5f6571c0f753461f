import { TouchableIcon } from '@/ui/controls/TouchableIcon';
import { LoadingPlaceholder } from '@/ui/feedback/LoadingPlaceholder';
import { Box } from '@/ui/layout/Box';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import type { CardDetails } from '../cardDetails';
import { formatPanNo } from '../cardNumber';
import { CardContainer } from './CardContainer';
import { CardPiece, ON_CARD } from './CardPiece';
import { faceMessages as messages } from './messages';
import { useCardCopy } from './useCardCopy';

interface VarboCardProps {
  cardDetails?: CardDetails;
  /** A tap on the number, the expiry or the CVV copies it. */
  showCopyIcons?: boolean;
  loading?: boolean;
  error?: boolean;
  /** Tries again after an error. */
  onRefresh?: () => void;
  /** The card is shown in the purchase journey. */
  onECJ?: boolean;
  testID?: string;
}

/** The face of the Varbo card. */
export function VarboCard({
  cardDetails,
  showCopyIcons = false,
  loading = false,
  error = false,
  onRefresh,
  onECJ = false,
  testID,
}: VarboCardProps) {
  const copy = useCardCopy('varbo_card', onECJ);
  if (error) return <CardErrorContainer onRefresh={onRefresh} testID={`${testID}-error-container`} />;
  if (loading) return <CardLoadingContainer testID={`${testID}-loading-container`} />;

  const { PAN = '', CVV = '', expiryDate = '' } = cardDetails ?? {};
  return (
    <CardContainer testID={`${testID}-container`}>
      <Box expanded justifyContent="flex-end" alignItems="flex-start" mh="m" mb="l">
        <Box gap={16}>
          <CardPiece
            name="pan"
            label="Virtual Card Number"
            shown={formatPanNo(PAN)}
            type="Title2"
            onCopy={showCopyIcons && (() => copy(PAN, messages.successCopyNumber))}
            testID="unsecurePan"
          />
          <Box horizontal justifyContent="space-between">
            <CardPiece
              name="expiry"
              label="Virtual Card Expiry"
              caption={messages.EXP}
              shown={expiryDate}
              onCopy={showCopyIcons && (() => copy(expiryDate, messages.successCopyExpiry))}
              testID="unsecureEXP"
            />
            <CardPiece
              name="cvv"
              label="Virtual Card CVV"
              caption={messages.CVV}
              shown={CVV}
              onCopy={showCopyIcons && (() => copy(CVV, messages.successCopyCVV))}
              testID="unsecureCVV"
            />
          </Box>
        </Box>
      </Box>
    </CardContainer>
  );
}

const CardLoadingContainer = ({ testID }: { testID: string }) => (
  <CardContainer testID={testID}>
    <Box expanded justifyContent="flex-end" ml="m" mb="s">
      <LoadingPlaceholder width={250} height={24} mh="none" mv="none" />
      <LoadingPlaceholder width={250} height={24} mh="none" />
    </Box>
  </CardContainer>
);

const CardErrorContainer = ({ testID, onRefresh }: Pick<VarboCardProps, 'onRefresh' | 'testID'>) => (
  <CardContainer testID={testID}>
    <Box expanded justifyContent="flex-end" centered mh="xl" mb="l">
      <TouchableIcon
        iconName="Return"
        size={40}
        colorMode="light"
        color="white"
        hitSlop={5}
        mb="s"
        accessibilityLabel="Try again"
        onPress={onRefresh}
        testID="card-return-icon"
      />
      <FormattedMessage {...messages.error} {...ON_CARD} center />
    </Box>
  </CardContainer>
);
