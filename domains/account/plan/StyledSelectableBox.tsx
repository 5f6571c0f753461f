import type { ReactNode } from 'react';
import { Icon } from '@/ui/icons/Icon';
import { SelectableBox } from '@/ui/layout/SelectableBox';

interface StyledSelectableBoxProps {
  onPress: () => void;
  testID?: string;
  children: ReactNode;
}

/** A row that can be pressed, with an arrow at its end. */
export const StyledSelectableBox = ({ children, ...row }: StyledSelectableBoxProps) => (
  <SelectableBox
    {...row}
    horizontal
    centered
    justifyContent="space-between"
    gap={8}
    minHeight={44}
    ph="m"
    pv="s"
    activeOpacity={0.05}
  >
    {children}
    <Icon name="ChevronRight" size={18} />
  </SelectableBox>
);
