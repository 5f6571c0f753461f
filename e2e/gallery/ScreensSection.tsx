import { Box } from '@/shared/ui/layout/Box';
import { LogoBgScreenBox } from '@/shared/ui/layout/LogoBgScreenBox';
import { StyledText } from '@/shared/ui/text/StyledText';
import { Section } from './Section';

export const ScreensSection = () => (
  <Section title="Screens with the logo behind their content">
    <Box horizontal gap={8} height={360}>
      <LogoBgScreenBox vertical centered>
        <StyledText type="Title3" color="white" center>
          We will be back soon
        </StyledText>
      </LogoBgScreenBox>
      <LogoBgScreenBox vertical centered colorMode="light" logoPosition="right">
        <StyledText type="Title3" center>
          We will be back soon
        </StyledText>
      </LogoBgScreenBox>
    </Box>
  </Section>
);
