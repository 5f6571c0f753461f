import { useSmartlookSensitiveRef } from '@/services/sessionRecording';
import type { ConnectedBankAccount } from '@/state/openBanking/types';
import { Box } from '@/ui/layout/Box';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { StyledText } from '@/ui/text/StyledText';
import { accountMessages as messages } from './messages';

/** The sort code and account number. Recordings of the screen don't show them. */
export function AccountNumbers({ account }: { account: ConnectedBankAccount }) {
  const numbers = [
    { label: messages.sortCode, value: account.sortCode },
    { label: messages.accountNumber, value: account.accountNumber },
  ].filter(({ value }) => value);
  return (
    <Box ref={useSmartlookSensitiveRef(true)} mt="s" gap={4}>
      {numbers.map(({ label, value }) => (
        <Box key={label.id} horizontal centered justifyContent="space-between" gap={8} flexWrap="wrap">
          <FormattedMessage {...label} type="Caption" color="darkGrey" />
          <StyledText type="Caption">{value}</StyledText>
        </Box>
      ))}
    </Box>
  );
}
