import type { ReactNode } from 'react';
import type { MessageDescriptor } from 'react-intl';
import { useWindowDimensions } from 'react-native';
import styled from 'styled-components/native';
import type { LimitBuilderSummary } from '@/shared/domain/customerRecords';
import { Box } from '@/ui/layout/Box';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { StyledText } from '@/ui/text/StyledText';
import { messages } from './messages';

interface CreditBuilderSummaryProps {
  title: MessageDescriptor;
  summary?: LimitBuilderSummary;
}

/** How reliably the customer has paid. */
export function CreditBuilderSummary({ title, summary = {} }: CreditBuilderSummaryProps) {
  const { paymentStreak, onTime, onTimeDelta = 0 } = summary;
  if (paymentStreak == null || onTime == null) return null;
  return (
    <SummaryContainer>
      <FormattedMessage {...title} type="Title3" role="heading" mb="m" />
      <Box horizontal flexWrap="wrap" gap={8}>
        <SummaryItem label={messages.paymentStreak} explanation={messages.numPaymentsMadeOnTime}>
          <StyledText type="Title3">{paymentStreak}</StyledText>
        </SummaryItem>
        <SummaryItem label={messages.onTime} explanation={messages.lifetimePaymentsMadeOnTime}>
          <Box horizontal centered justifyContent="space-between">
            <StyledText type="Title3">{toPercent(onTime)}</StyledText>
            {onTimeDelta !== 0 && (
              <StyledText type="CaptionBold" color={onTimeDelta < 0 ? 'errorRed' : 'forestGreen'}>
                {onTimeDelta < 0 ? '-' : '+'}
                {toPercent(Math.abs(onTimeDelta))}
              </StyledText>
            )}
          </Box>
        </SummaryItem>
      </Box>
    </SummaryContainer>
  );
}

const toPercent = (share: number) => `${Math.round(share * 100)}%`;

interface SummaryItemProps {
  label: MessageDescriptor;
  explanation: MessageDescriptor;
  children: ReactNode;
}

/** Two of these fit beside each other, unless the text is large. */
function SummaryItem({ label, explanation, children }: SummaryItemProps) {
  const { fontScale } = useWindowDimensions();
  return (
    <Box colorMode="light" p="m" borderRadius={8} flexGrow={1} width={NARROWEST * fontScale}>
      {children}
      <FormattedMessage {...label} mb="xs" />
      <FormattedMessage {...explanation} type="Caption" color="darkGrey" />
    </Box>
  );
}

/** The least width of an item, in points at the usual text size. */
const NARROWEST = 110;

const SummaryContainer = styled(Box).attrs({ m: 'm', p: 'm' })`
  border-radius: 12px;
  background-color: ${({ theme }) => theme.colors.paleGreen};
`;
