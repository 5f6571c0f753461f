import { Box } from '@/ui/layout/Box';
import { StyledText } from '@/ui/text/StyledText';

/** The heading above the purchases of a day. */
export const SectionHeader = ({ title }: { title: string }) => (
  <Box mh="m" mt="m">
    <StyledText type="BodyBold" role="heading" aria-level={2}>
      {title}
    </StyledText>
  </Box>
);
