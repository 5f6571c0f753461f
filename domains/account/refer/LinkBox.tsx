import styled from 'styled-components/native';
import { Icon } from '@/ui/icons/Icon';
import { SelectableBox } from '@/ui/layout/SelectableBox';
import { StyledText } from '@/ui/text/StyledText';

interface LinkBoxProps {
  /** Missing until the link is made. */
  link?: string;
  onPress: () => void;
}

/** The invite link. A press copies it. */
export const LinkBox = ({ link, onPress }: LinkBoxProps) => (
  <Frame onPress={onPress} accessibilityLabel={`Copy link ${link ?? ''}`} testID="copy-link-button">
    <StyledText numberOfLines={1} expanded>
      {link}
    </StyledText>
    <Icon name="Duplicate" color="emeraldGreen" />
  </Frame>
);

const Frame = styled(SelectableBox).attrs({ horizontal: true, centered: true, gap: 16, ph: 'm' })`
  height: 56px;
  border: 1px solid ${({ theme }) => theme.colors.emeraldGreen};
  border-radius: 12px;
`;
