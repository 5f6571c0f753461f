import type { ReactElement } from 'react';
import { RadioButton } from '@/ui/controls/RadioButton';
import { Box } from '@/ui/layout/Box';
import { SelectableBox, type SelectableBoxProps } from '@/ui/layout/SelectableBox';

interface ExpandableHeaderProps
  extends Pick<SelectableBoxProps, 'activeOpacity' | 'trackingProperties' | 'disabled' | 'testID'> {
  /** Stands at the left. */
  description: ReactElement;
  selected?: boolean;
  onTabPress?: () => void;
  descriptionTestId?: string;
}

/** What a tab is called, with the mark that shows whether it is the chosen one. */
export const ExpandableHeader = ({
  description,
  selected = false,
  disabled = false,
  onTabPress,
  testID = 'tab-header',
  descriptionTestId,
  ...press
}: ExpandableHeaderProps) => (
  <SelectableBox
    {...press}
    onPress={onTabPress}
    disabled={disabled}
    selected={selected}
    p="m"
    borderRadius={10}
    opacity={disabled ? 0.5 : 1}
    testID={testID}
  >
    <Box horizontal centered justifyContent="space-between" gap={16} testID={descriptionTestId}>
      <Box expanded>{description}</Box>
      {!disabled && (
        <RadioButton
          checked={selected}
          testID={`${testID}-radio-button-${selected ? 'selected' : 'not-selected'}`}
        />
      )}
    </Box>
  </SelectableBox>
);
