import { format } from 'date-fns';
import { readDate } from '@/shared/domain/dates';
import { Box } from '@/ui/layout/Box';
import { StyledText } from '@/ui/text/StyledText';

/** The day above what is due then: Friday, 10 May. */
export const SectionListHeader = ({ day }: { day: string }) => (
  <Box mh="m">
    <StyledText type="BodyBold" role="heading" aria-level={2}>
      {format(readDate(day), 'iiii, d MMM')}
    </StyledText>
  </Box>
);
