import type { ReactNode } from 'react';
import { ScrollableBox } from '@/ui/layout/ScrollableBox';
import { StyledText } from '@/ui/text/StyledText';

interface PlaygroundPageProps {
  title: string;
  children: ReactNode;
}

export const PlaygroundPage = ({ title, children }: PlaygroundPageProps) => (
  <ScrollableBox colorMode="light" flexGrow={1} p="m" gap={16} insetBottomEnabled>
    <StyledText type="LargeTitle" role="heading">
      {title}
    </StyledText>
    {children}
  </ScrollableBox>
);
