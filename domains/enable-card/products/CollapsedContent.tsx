import { Box } from '@/shared/ui/layout/Box';
import { colors } from '@/shared/ui/theme/colors';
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
