import styled from 'styled-components/native';
import { TouchArea } from '@/ui/controls/TouchArea';
import { StyledText } from '@/ui/text/StyledText';

interface FilterButtonProps {
  amount: string;
  /** The size at which even the longest amount of all filters fits. */
  fontSize: number;
  subtitle: string;
  isActive: boolean;
  onActiveTabChange: () => void;
}

/** A filter such as "Next 14 days", with the sum that is due in that time. */
export const FilterButton = ({
  amount,
  fontSize,
  subtitle,
  isActive,
  onActiveTabChange,
}: FilterButtonProps) => (
  <FilterCard isActive={isActive} selected={isActive} onPress={onActiveTabChange} pressedStyle={NO_FEEDBACK}>
    <StyledText
      type="Title3"
      numberOfLines={1}
      allowFontScaling={false}
      style={{ fontSize, lineHeight: 1.2 * fontSize }}
    >
      {amount}
    </StyledText>
    <StyledText type="Caption" center>
      {subtitle}
    </StyledText>
  </FilterCard>
);

const NO_FEEDBACK = {};

/** The active filter has a thicker border and less padding, so it stays as large as the others. */
const FilterCard = styled(TouchArea)<{ isActive: boolean }>`
  flex: 1 1 0%;
  align-items: center;
  justify-content: center;
  padding: ${({ isActive }) => (isActive ? '7px 1px' : '8px 2px')};
  border: ${({ isActive, theme }) =>
    isActive ? `2px solid ${theme.colors.forestGreen}` : `1px solid ${theme.colors.emeraldGreen}`};
  border-radius: 10px;
  background-color: ${({ isActive, theme }) => (isActive ? theme.colors.paleGreen : theme.colors.white)};
`;
