import type { MessageDescriptor } from 'react-intl';
import styled from 'styled-components/native';
import { useSmartlookSensitiveRef } from '@/services/sessionRecording';
import { TouchArea } from '@/ui/controls/TouchArea';
import { Icon } from '@/ui/icons/Icon';
import { Box } from '@/ui/layout/Box';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { StyledText } from '@/ui/text/StyledText';
import type { CardDetails } from '../cardDetails';
import { formatPanNo, tellCardNumber } from '../cardNumber';
import { detailsMessages as messages } from './messages';
import { useCardCopy } from './useCardCopy';

interface VarboCardDetailsProps {
  cardDetails?: CardDetails;
  /** The details are shown in the purchase journey. */
  onECJ?: boolean;
  testID?: string;
}

/** The details of the card, each of which is copied by a tap. */
export function VarboCardDetails({ cardDetails, onECJ = false, testID }: VarboCardDetailsProps) {
  const copy = useCardCopy('varbo_card_details', onECJ);
  const { fullName = '', PAN = '', expiryDate = '', CVV = '' } = cardDetails ?? {};
  return (
    <Box ref={useSmartlookSensitiveRef(true)} testID={testID}>
      <CopyButton
        testID="copy-name-button"
        valueTestID="name-value-box"
        caption={messages.name}
        value={fullName}
        onPress={() => copy(fullName, messages.successCopyName)}
      />
      <CopyButton
        testID="copy-card-number-button"
        valueTestID="card-number-value-box"
        caption={messages.cardNumber}
        value={formatPanNo(PAN)}
        onPress={() => copy(PAN, messages.successCopyNumber)}
      />
      <Box horizontal gap={8}>
        <Box expanded>
          <CopyButton
            testID="copy-expiry-button"
            valueTestID="card-expiry-value-box"
            caption={messages.expiry}
            value={expiryDate}
            onPress={() => copy(expiryDate, messages.successCopyExpiry)}
          />
        </Box>
        <Box expanded>
          <CopyButton
            testID="copy-cvv-button"
            valueTestID="card-cvv-value-box"
            caption={messages.cvv}
            value={CVV}
            onPress={() => copy(CVV, messages.successCopyCVV)}
          />
        </Box>
      </Box>
    </Box>
  );
}

interface CopyButtonProps {
  caption: MessageDescriptor;
  value: string;
  onPress: () => void;
  testID: string;
  valueTestID: string;
}

const CopyButton = ({ caption, value, onPress, testID, valueTestID }: CopyButtonProps) => (
  <Row onPress={onPress} testID={testID}>
    <Box flexShrink={1} testID={valueTestID}>
      <FormattedMessage {...caption} type="Caption" color="darkGrey" />
      <StyledText accessibilityLabel={tellCardNumber(value)}>{value}</StyledText>
    </Box>
    <Icon name="Duplicate" size={16} accessibilityLabel="Copy" />
  </Row>
);

const Row = styled(TouchArea)`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  gap: 8px;
  margin-bottom: 16px;
  padding: 8px 16px;
  border: 1px solid ${({ theme }) => theme.colors.emeraldGreen};
  border-radius: 10px;
  background-color: ${({ theme }) => theme.colors.white};
`;
