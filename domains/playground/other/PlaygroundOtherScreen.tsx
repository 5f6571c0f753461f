import { useDispatch, useSelector } from 'react-redux';
import { setSnoozeUnlockedModalShown } from '@/state/spend/snooze/actions';
import { snoozeUnlockedModalShownSelector } from '@/state/spend/snooze/selectors';
import { Button } from '@/ui/controls/Button';
import { ToggleButton } from '@/ui/controls/ToggleButton';
import { resetAsyncSeenToolTips } from '@/ui/overlays/tooltips/seenToolTips';
import { PlaygroundPage } from '../PlaygroundPage';

/** Lets the tool tips show again, and sets whether the sheet about snoozing counts as shown. */
export function PlaygroundOtherScreen() {
  const dispatch = useDispatch();
  return (
    <PlaygroundPage title="Other Settings">
      <ToggleButton
        title="Snooze Unlocked Modal Shown?"
        value={useSelector(snoozeUnlockedModalShownSelector)}
        onValueChange={(isShown) => dispatch(setSnoozeUnlockedModalShown(isShown))}
        testID="snooze-unlocked-modal"
      />
      <Button
        title="Clear tool tip storage"
        variant="secondary"
        onPress={resetAsyncSeenToolTips}
        testID="clear-tool-tips"
      />
    </PlaygroundPage>
  );
}
