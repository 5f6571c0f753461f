import { useRoute } from '@react-navigation/native';
import { useWindowDimensions } from 'react-native';
import { PerformanceMeasureView } from '@/platform/performanceProfiler';
import { AnimatedBox } from '@/ui/layout/AnimatedBox';
import { Box } from '@/ui/layout/Box';
import { ScreenBox } from '@/ui/layout/ScreenBox';
import { ScrollableBox } from '@/ui/layout/ScrollableBox';
import { messages } from './messages';
import { NumberPad } from './NumberPad';
import { PasscodeError } from './PasscodeError';
import { PasscodePage } from './PasscodePage';
import { usePasscodeCreate } from './usePasscodeCreate';
import { useRoom } from './useRoom';

/** Takes a new passcode twice, on a page for each. */
export function PasscodeCreateScreen() {
  const { width } = useWindowDimensions();
  const { spacious } = useRoom();
  const entry = usePasscodeCreate();
  const { isConfirming } = entry;

  return (
    <ScreenBox colorMode="light" expanded pt={spacious ? 'xxxxl' : 'm'} pb={spacious ? 'xl' : 'none'}>
      <PerformanceMeasureView screenName={useRoute().name} />
      <ScrollableBox bounces={false} showsVerticalScrollIndicator={false}>
        <Box overflow="hidden">
          <AnimatedBox
            horizontal
            role="status"
            style={[SLIDE, { transform: [{ translateX: isConfirming ? -width : 0 }] }]}
          >
            <PasscodePage title={messages.create} inputLength={entry.passcodeLength} isShown={!isConfirming}>
              <PasscodeError message={entry.error} isShown={entry.passcodeLength === 0} mb="m" />
            </PasscodePage>
            <PasscodePage
              title={messages.confirm}
              inputLength={entry.confirmationLength}
              isShown={isConfirming}
            />
          </AnimatedBox>
        </Box>
        <NumberPad
          disabled={entry.isComplete}
          showBackspace={entry.canRemove}
          onBackspacePress={entry.removeDigit}
          onNumberPress={entry.enterDigit}
          testID="passcode-number-pad"
        />
      </ScrollableBox>
    </ScreenBox>
  );
}

const SLIDE = { transitionProperty: 'transform', transitionDuration: 300 } as const;
