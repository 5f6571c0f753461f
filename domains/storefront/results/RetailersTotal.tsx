import type { ComponentProps } from 'react';
import { FadeIn, FadeOut } from 'react-native-reanimated';
import { useLoading } from '@/shared/store/useRequestState';
import { fetchRetailers, fetchRetailersTotal } from '@/state/retailer/actions';
import { LoadingPlaceholder } from '@/ui/feedback/LoadingPlaceholder';
import { AnimatedBox } from '@/ui/layout/AnimatedBox';
import { Box } from '@/ui/layout/Box';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { StyledText } from '@/ui/text/StyledText';
import { messages } from './messages';

interface RetailersTotalProps extends ComponentProps<typeof Box> {
  total?: number;
  currentCount?: number;
}

/** Says how many of all shops are in the results. It stays empty when the numbers can't be loaded. */
export function RetailersTotal({ total, currentCount, ...box }: RetailersTotalProps) {
  const isLoading = useLoading(fetchRetailers.loadingKey, fetchRetailersTotal.loadingKey);
  const isKnown = total !== undefined && currentCount !== undefined;
  const bold = (count: number | undefined, testID: string) => (
    <StyledText type="BodyBold" testID={testID}>
      {count}
    </StyledText>
  );
  return (
    <Box minHeight={40} justifyContent="center" {...box} testID="retailers-total-container">
      <AnimatedBox key={`${isKnown}`} horizontal entering={FadeIn} exiting={FadeOut}>
        {isKnown ? (
          <FormattedMessage
            {...messages.dealsOf}
            values={{
              currentCount,
              currentCountText: bold(currentCount, 'current-count-text'),
              total: bold(total, 'total-count-text'),
            }}
            testID="retailers-total-text"
          />
        ) : (
          isLoading && <LoadingPlaceholder width={110} height={19} borderRadius={3} m="none" />
        )}
      </AnimatedBox>
    </Box>
  );
}
