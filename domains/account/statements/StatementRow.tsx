import type { ReactNode } from 'react';
import type { MessageDescriptor } from 'react-intl';
import { Box } from '@/ui/layout/Box';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { StyledText } from '@/ui/text/StyledText';

interface StatementRowProps {
  label: MessageDescriptor;
  value: string;
  testID: string;
  /** Shown below the label. */
  children?: ReactNode;
}

export const StatementRow = ({ label, value, testID, children }: StatementRowProps) => (
  <Box horizontal gap={16}>
    <Box expanded>
      <FormattedMessage {...label} type="BodyBold" />
      {children}
    </Box>
    <StyledText testID={testID}>{value}</StyledText>
  </Box>
);
