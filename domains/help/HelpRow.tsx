import { Icon, type IconName } from '@/ui/icons/Icon';
import { Divider } from '@/ui/layout/Divider';
import { SelectableBox } from '@/ui/layout/SelectableBox';
import { StyledText } from '@/ui/text/StyledText';
import { type TextValue, useTextValue } from '@/ui/text/TextValue';

interface HelpRowProps {
  label: TextValue;
  icon?: IconName;
  /** A line under the row. */
  border?: boolean;
  onPress: () => void;
  testID?: string;
}

/** A row that leads to one piece of help. */
export const HelpRow = ({ label, icon, border = false, onPress, testID }: HelpRowProps) => (
  <>
    <SelectableBox
      horizontal
      centered
      gap={16}
      minHeight={64}
      ph="m"
      pv="s"
      onPress={onPress}
      testID={testID}
    >
      {icon && <Icon name={icon} size={20} />}
      <StyledText expanded>{useTextValue(label)}</StyledText>
      <Icon name="ChevronRight" size={14} />
    </SelectableBox>
    {border && <Divider mh="m" />}
  </>
);
