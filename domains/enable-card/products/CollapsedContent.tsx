import { colors } from '@/shared/theme/colors';
import { Box } from '@/ui/layout/Box';
import { TabHeader, type TabHeaderProps } from './TabHeader';

interface CollapsedContentProps extends TabHeaderProps {
  disabled?: boolean;
}

/** A way to pay that isn't chosen. */
export const CollapsedContent = ({ disabled = false, testID, ...header }: CollapsedContentProps) => (
  <Box
    p="m"
    backgroundColor={disabled ? colors.lightGrey : colors.white}
    testID={`${testID}-${disabled ? 'disabled' : 'collapsed'}-content`}
  >
    <TabHeader
      {...header}
      color={disabled ? 'darkGrey' : 'slate'}
      titleTestID={`${testID}-header-title`}
      testID={testID}
    />
  </Box>
);
