import type { ReactNode } from 'react';
import styled from 'styled-components/native';
import { AnimatedBox } from '@/ui/layout/AnimatedBox';
import { Box } from '@/ui/layout/Box';
import { SelectableBox } from '@/ui/layout/SelectableBox';
import { useSlideIn } from './useSlideIn';

export interface EntryPlace {
  isFirstSectionItem?: boolean;
  isLastSectionItem?: boolean;
}

interface PaymentEntryContainerProps extends EntryPlace {
  /** Without it the row takes no taps. */
  onPress?: () => void;
  /** The row has the look of the help's first page. */
  helpPage?: boolean;
  /** A button of its own in the lower right corner, where the content leaves it room. */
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
  const slideIn = useSlideIn();
  return (
    <AnimatedBox
      mt={isFirstSectionItem && helpPage ? 's' : undefined}
      mb={isLastSectionItem && !helpPage ? 'm' : undefined}
      style={slideIn}
    >
      <SelectableBox colorMode="light" p="m" onPress={onPress} testID={testID}>
        {children}
      </SelectableBox>
      {action && <Corner>{action}</Corner>}
    </AnimatedBox>
  );
}

const Corner = styled(Box)`
  position: absolute;
  right: 16px;
  bottom: 16px;
`;
