import { act, screen } from '@testing-library/react-native';
import {
  configureReanimatedLogger,
  ReanimatedLogLevel,
  type SharedValue,
  useSharedValue,
} from 'react-native-reanimated';
import type { CustomerSpend } from '@/shared/domain/customerRecords';
import { render } from '@/testing/render';
import { ToolTip } from '@/ui/overlays/tooltips/ToolTip';
import { StyledText } from '@/ui/text/StyledText';
import { useHint } from './useHint';

// Silences a warning: tests lay nothing out, so that the hint's target can't be measured.
configureReanimatedLogger({ level: ReanimatedLogLevel.error });

let scrollY: SharedValue<number>;

function Dashboard({ hasLimit }: { hasLimit: boolean }) {
  scrollY = useSharedValue(0);
  useHint(scrollY);
  if (!hasLimit) return null;
  return (
    <ToolTip label="credit-limit" text="You can raise it">
      <StyledText>£240.00</StyledText>
    </ToolTip>
  );
}

/** Whether the hint shows once the list is scrolled that far. */
async function hintAt(offset: number) {
  await act(async () => {
    scrollY.set(offset);
    await new Promise((resolve) => setTimeout(resolve, 20));
  });
  return screen.queryByText('You can raise it') !== null;
}

test('a hint whose limit comes while the list is scrolled waits until the customer is back at the top', async () => {
  const customerSpend = { availableToSpend: 240 } as CustomerSpend;
  const state = { customer: { customerSpend } };
  const { rerender } = await render(<Dashboard hasLimit={false} />, { state });
  await hintAt(300);
  await rerender(<Dashboard hasLimit />);
  const shown = [];
  for (const offset of [310, 0, 300, 0]) shown.push(await hintAt(offset));
  expect(shown).toEqual([false, true, false, false]);
});
