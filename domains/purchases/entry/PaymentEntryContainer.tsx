import type { ReactNode } from 'react';
import styled from 'styled-components/native';
import { Box } from '@/ui/layout/Box';
import { SelectableBox } from '@/ui/layout/SelectableBox';

export interface EntryPlace {
  isFirstSectionItem?: boolean;
  isLastSectionItem?: boolean;
}

interface PaymentEntryContainerProps extends EntryPlace {
  /** Without it the row takes no taps. */
  onPress?: () => void;
  /** The row is on the first page of the help, where the margins differ. */
  helpPage?: boolean;
  /** A separate button over the lower right corner, where `children` have to leave room for it. */
  action?: ReactNode;
  testID?: string;
  children: ReactNode;
}

/** The frame of every row in the purchase lists. */
export function PaymentEntryContainer({
  onPress,
  isFirstSectionItem = false,
  isLastSectionItem = false,
  helpPage = false,
  action,
  testID,
  children,
}: PaymentEntryContainerProps) {
  return (
    <Box
      mt={isFirstSectionItem && helpPage ? 's' : undefined}
      mb={isLastSectionItem && !helpPage ? 'm' : undefined}
    >
      <SelectableBox colorMode="light" p="m" onPress={onPress} testID={testID}>
        {children}
      </SelectableBox>
      {action && <Corner>{action}</Corner>}
    </Box>
  );
}

const Corner = styled(Box)`
  position: absolute;
  right: 16px;
  bottom: 16px;
`;
