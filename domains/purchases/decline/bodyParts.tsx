import type { MessageDescriptor } from 'react-intl';
import { useIntl } from 'react-intl';
import { View } from 'react-native';
import styled from 'styled-components/native';
import { formatCurrencyAsWholeNumber } from '@/shared/domain/money';
import { useEnv } from '@/state/app/environment';
import { useCountry } from '@/state/app/useCountry';
import { useHelpArticle } from '@/ui/help/useHelpArticle';
import { Box } from '@/ui/layout/Box';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { StyledText } from '@/ui/text/StyledText';
import { FlowingMessage } from './FlowingMessage';
import { overdueMessages } from './messages';

// The building blocks of the texts that explain why a purchase was declined.

interface PartProps {
  text: MessageDescriptor;
}

export const Paragraph = ({ text }: PartProps) => <FlowingMessage {...text} mb="m" />;

/** The text names a limit, which is a whole number in the customer's currency. */
export function LimitParagraph({ text, limit }: PartProps & { limit: number }) {
  const { countryCurrency } = useCountry();
  const amount = (
    <StyledText type="BodyBold">{formatCurrencyAsWholeNumber(countryCurrency, limit)}</StyledText>
  );
  return <FlowingMessage {...text} values={{ amount }} mb="m" />;
}

export const NumberedStyledPoint = ({ number, text }: PartProps & { number: number }) => (
  <Box horizontal mb="s">
    <StyledText type="BodyBold" color="forestGreen" style={{ minWidth: 20, fontVariant: ['tabular-nums'] }}>
      {number}.
    </StyledText>
    <FormattedMessage {...text} expanded ml="s" />
  </Box>
);

export const DashStyledPoint = ({ text }: PartProps) => (
  <Box horizontal>
    <DashBullet />
    <FormattedMessage {...text} expanded ml="m" mb="s" />
  </Box>
);

const DashBullet = styled(View)`
  width: 7px;
  height: 3px;
  margin: 10px 0 0 8px;
  background-color: ${({ theme }) => theme.colors.green.dark};
`;

/** A link to a help article for customers who can't pay. */
export function OverdueHelp() {
  const { formatMessage } = useIntl();
  const { OVERDUE_DECLINE_INTERCOM_ID } = useEnv();
  const openArticle = useHelpArticle();
  const helpLink = (
    <StyledText type="BodyBold" color="forestGreen" onPress={() => openArticle(OVERDUE_DECLINE_INTERCOM_ID)}>
      {formatMessage(overdueMessages.helpLink)}
    </StyledText>
  );
  return <FormattedMessage {...overdueMessages.help} values={{ helpLink }} />;
}
