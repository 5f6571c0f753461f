import { useNavigation } from '@react-navigation/native';
import styled from 'styled-components/native';
import { RouteNames } from '@/shared/navigation/routeNames';
import type { PurchaseId } from '@/state/spend/purchaseDetails/types';
import { TouchArea } from '@/ui/controls/TouchArea';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { detailsMessages as messages } from './messages';

/** Leads to the help with this purchase. */
export function HelpLink({ transactionId }: { transactionId: PurchaseId }) {
  const { navigate } = useNavigation();
  return (
    <HelpRow
      role="link"
      onPress={() => navigate(RouteNames.PAYMENT_HELP, { transactionId })}
      testID="payment-help-button"
    >
      <FormattedMessage
        {...messages.supportButtonHelp}
        type="BodyBold"
        color="brightBlue"
        textDecorationLine="underline"
      />
    </HelpRow>
  );
}

const HelpRow = styled(TouchArea)`
  min-height: 64px;
  margin: 0 16px;
  justify-content: center;
  border-bottom-width: 1px;
  border-bottom-color: ${({ theme }) => theme.colors.lightGrey};
`;
