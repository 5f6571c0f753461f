import { useDispatch, useSelector } from 'react-redux';
import { setAutoBillingToggleEnabled } from '@/state/spend/unlock/actions';
import { selectAutoBillingToggleEnabled } from '@/state/spend/unlock/selectors';
import { Toggle } from '@/ui/controls/Toggle';
import { Box } from '@/ui/layout/Box';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { messages } from './messages';

/** Switches auto billing for this purchase: whether its payments will be collected automatically. */
export function AutoBillingSwitch() {
  const dispatch = useDispatch();
  const isEnabled = useSelector(selectAutoBillingToggleEnabled);
  const state = isEnabled ? 'enabled' : 'disabled';

  return (
    <Box horizontal centered justifyContent="space-between" gap={16} ph="m" pt="m">
      <Box expanded>
        <FormattedMessage
          {...(isEnabled ? messages.autoBillingEnabled : messages.enableAutoBilling)}
          type="BodyBold"
          testID={`auto-billing-${state}`}
        />
        <FormattedMessage {...messages.forThisPurchase} type="Subheadline" color="darkGrey" />
      </Box>
      <Toggle
        value={isEnabled}
        onValueChange={(value) => dispatch(setAutoBillingToggleEnabled(value))}
        accessibilityLabel={`Auto billing ${state}`}
        testID="auto-billing-toggle"
      />
    </Box>
  );
}
