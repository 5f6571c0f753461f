import { Box } from '@/ui/layout/Box';
import { StyledText } from '@/ui/text/StyledText';

interface BuildDetailProps {
  name: string;
  value: string;
}

export const BuildDetail = ({ name, value }: BuildDetailProps) => (
  <Box>
    <StyledText type="Caption" color="darkGrey" colorMode="dark" mb="xs">
      {name}
    </StyledText>
    <StyledText color="white">{value}</StyledText>
  </Box>
);
