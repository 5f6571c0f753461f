import type { ReactNode } from 'react';
import type { MessageDescriptor } from 'react-intl';
import { useIsSettled } from '@/ui/hooks/useIsSettled';
import { Box } from '@/ui/layout/Box';
import { ScreenBox } from '@/ui/layout/ScreenBox';
import { ScrollableBox } from '@/ui/layout/ScrollableBox';
import { FormattedMessage } from '@/ui/text/FormattedMessage';

interface FarewellPageProps {
  title: MessageDescriptor;
  text: MessageDescriptor;
  /** Shown at the bottom of the page, even while the text scrolls. */
  buttons?: ReactNode;
}

/** A page with one message in its middle. The header with the logo floats above it. */
export function FarewellPage({ title, text, buttons }: FarewellPageProps) {
  const isSettled = useIsSettled(title, true);
  return (
    <ScreenBox colorMode="light" expanded insetTopEnabled insetBottomEnabled pt="xxxxl">
      <ScrollableBox flexGrow={1} justifyContent="center" p="l">
        <FormattedMessage {...title} type="LargeTitle" center mb="m" role="heading" />
        <FormattedMessage {...text} color="darkGrey" center />
      </ScrollableBox>
      <Box ph="l" pb="l" gap={8} pointerEvents={isSettled ? 'auto' : 'none'}>
        {buttons}
      </Box>
    </ScreenBox>
  );
}
