import type { ReactNode } from 'react';
import styled, { useTheme } from 'styled-components/native';
import { Box } from '@/ui/layout/Box';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { StyledText } from '@/ui/text/StyledText';
import { messages } from './messages';
import type { Rewards } from './useRewards';

interface HowItWorksProps {
  rewards?: Rewards;
  /** Shown below the steps. */
  children: ReactNode;
}

export function HowItWorks({ rewards, children }: HowItWorksProps) {
  const { colors } = useTheme();
  const values = rewards && { ...rewards, reward: rewards.referrerReward };
  const steps = [messages.oneMessage, ...(rewards ? [messages.twoMessage] : []), messages.threeMessage];
  return (
    <Box p="m" backgroundColor={colors.paleGreen}>
      <FormattedMessage {...messages.howItWorks} type="Title2" role="heading" aria-level={2} mb="m" />
      <Box role="list" colorMode="light" borderRadius={12} p="m" gap={16}>
        {steps.map((message, index) => (
          <Box key={message.id} role="listitem" horizontal gap={12}>
            <Disc>
              <StyledText type="CaptionBold" color="white">
                {index + 1}
              </StyledText>
            </Disc>
            <FormattedMessage {...message} values={values} expanded />
          </Box>
        ))}
      </Box>
      {children}
    </Box>
  );
}

const Disc = styled(Box).attrs({ centered: true, justifyContent: 'center' })`
  min-width: 24px;
  height: 24px;
  border-radius: 12px;
  background-color: ${({ theme }) => theme.colors.forestGreen};
`;
