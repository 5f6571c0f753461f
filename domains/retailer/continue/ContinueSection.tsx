import { useSelector } from 'react-redux';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { TrackingContext, TrackingEventType, TrackingScreenName } from '@/shared/domain/tracking';
import { useLDFlag } from '@/state/flags/useLDFlag';
import { commonPurchaseTrackingPropertiesSelector } from '@/state/spend/tracking/selectors';
import { Button } from '@/ui/controls/Button';
import type { ActiveTab } from '../ActiveTab';
import { BottomPanel } from '../BottomPanel';
import { useECJSubScreens } from '../useECJSubScreens';
import { AutoBillingSwitch } from './AutoBillingSwitch';
import { messages } from './messages';
import { useIsAnswered } from './useIsAnswered';

interface ContinueSectionProps {
  activeTab: ActiveTab;
  /** The number of the step that is shown above. */
  screenIndex: number;
  isVarboAnywhere: boolean;
  /** The setting that decides which step comes next is being fetched. */
  isWaiting?: boolean;
  onButtonPress: () => void;
}

const STEPS = ['WHERE_TO_PAY', 'HOW_TO_PAY', 'AUTO_BILLING'] as const;

const EVENTS = {
  WHERE_TO_PAY: {
    event_name: TrackingContext.ECJ_LOCATION_CONTINUE,
    screen_name: TrackingScreenName.SELECT_PAYMENT_LOCATION,
  },
  HOW_TO_PAY: {
    event_name: TrackingContext.ECJ_PAYMENT_SCHEDULE_CONTINUE,
    screen_name: TrackingScreenName.SELECT_PAYMENT_TERMS,
  },
  AUTO_BILLING: undefined,
};

/** The button to the next step, which works once the customer has answered this one. */
export function ContinueSection({
  activeTab,
  screenIndex,
  isVarboAnywhere,
  isWaiting = false,
  onButtonPress,
}: ContinueSectionProps) {
  const { SUB_SCREENS } = useECJSubScreens({ isVarboAnywhere });
  const isAnswered = useIsAnswered(activeTab);
  const isSetForAll = useLDFlag(BooleanFlag.AUTOBILLING_MASTER_TOGGLE);
  const purchase = useSelector(commonPurchaseTrackingPropertiesSelector);
  const step = STEPS.find((name) => SUB_SCREENS[name] === screenIndex);
  const event = step && EVENTS[step];

  return (
    <BottomPanel
      above={step === 'AUTO_BILLING' && !isSetForAll && <AutoBillingSwitch />}
      testID="continue-section-container"
    >
      <Button
        title={messages.continueButton}
        disabled={isWaiting || (step && !isAnswered[step])}
        activity={isWaiting}
        onPress={onButtonPress}
        mh="xl"
        tracking={event ? undefined : false}
        trackingProperties={
          event && {
            ...event,
            button_text: 'continue',
            event_type: TrackingEventType.BUTTON_TAP,
            ...purchase,
          }
        }
        testID="continue-btn"
      />
    </BottomPanel>
  );
}
