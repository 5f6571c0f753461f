import { format } from 'date-fns';
import { readDate } from '@/shared/domain/dates';
import { Box } from '@/ui/layout/Box';
import { StyledText } from '@/ui/text/StyledText';

/** A day such as "Friday, 10 May", above the payments that are due then. */
export const SectionListHeader = ({ day }: { day: string }) => (
  <Box mh="m">
    <StyledText type="BodyBold" role="heading" aria-level={2}>
      {format(readDate(day), 'iiii, d MMM')}
    </StyledText>
  </Box>
);
