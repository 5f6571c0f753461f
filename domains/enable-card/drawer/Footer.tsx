import { FadeIn } from 'react-native-reanimated';
import { useSelector } from 'react-redux';
import styled from 'styled-components/native';
import type { PurchaseUnlockChannel } from '@/shared/domain/purchase';
import { TrackingContext, TrackingEventType, TrackingScreenName } from '@/shared/domain/tracking';
import { customerRewardsEnabledSelector } from '@/state/customer/selectors';
import { isChoiceOfferedSelector } from '@/state/spend/products/selectors';
import { commonPurchaseTrackingPropertiesSelector } from '@/state/spend/tracking/selectors';
import { unlockActiveSelector } from '@/state/spend/unlock/selectors';
import { Button } from '@/ui/controls/Button';
import { useIsSettled } from '@/ui/hooks/useIsSettled';
import { AnimatedBox } from '@/ui/layout/AnimatedBox';
import { ECJStep } from '../ECJStep';
import { drawerMessages as messages } from './messages';
import { RewardsSection } from './RewardsSection';

interface FooterProps {
  isVarboAnywhere: boolean;
  ecjAnywhereStep: ECJStep;
  unlockChannel: PurchaseUnlockChannel | null;
  error: boolean;
  /** Whether the customer's rewards are to be spent. */
  wantsRewards: boolean;
  setWantsRewards: (wantsRewards: boolean) => void;
  onContinuePress: (rewardsEnabled: boolean) => void;
}

const EVENTS = {
  [ECJStep.WHERE_TO_PAY]: {
    event_name: TrackingContext.ECJ_LOCATION_CONTINUE,
    screen_name: TrackingScreenName.SELECT_PAYMENT_LOCATION,
  },
  [ECJStep.HOW_TO_PAY]: {
    event_name: TrackingContext.ECJ_PAYMENT_SCHEDULE_CONTINUE,
    screen_name: TrackingScreenName.SELECT_PAYMENT_TERMS,
  },
};

/** The Continue button, which works once the step has its answer, and above it the switch for spending rewards. */
export function Footer({
  isVarboAnywhere,
  ecjAnywhereStep,
  unlockChannel,
  error,
  wantsRewards,
  setWantsRewards,
  onContinuePress,
}: FooterProps) {
  const isOffered = useSelector(isChoiceOfferedSelector);
  const unlockActive = useSelector(unlockActiveSelector);
  const purchase = useSelector(commonPurchaseTrackingPropertiesSelector);
  const isUnlockRewarded = useSelector(customerRewardsEnabledSelector);
  // An enabled card keeps the choice that it was enabled with.
  const usesRewards = unlockActive ? isUnlockRewarded : wantsRewards;
  const step = isVarboAnywhere ? ecjAnywhereStep : ECJStep.HOW_TO_PAY;
  const isDisabled = step === ECJStep.WHERE_TO_PAY ? !unlockChannel : !(isOffered || unlockActive) || error;
  const isSettled = useIsSettled(step, true);

  return (
    <Container entering={FadeIn}>
      {step === ECJStep.HOW_TO_PAY && (
        <RewardsSection
          value={usesRewards}
          disabled={isDisabled || unlockActive}
          onToggle={(value) => setWantsRewards(!value)}
        />
      )}
      <Button
        title={messages.buttonTitle}
        disabled={isDisabled}
        settling={!isSettled}
        onPress={() => onContinuePress(usesRewards)}
        trackingProperties={{
          ...EVENTS[step],
          event_type: TrackingEventType.BUTTON_TAP,
          button_text: 'continue',
          ...purchase,
        }}
        testID={`ecj-continue-button-${isDisabled ? 'disabled' : 'enabled'}`}
      />
    </Container>
  );
}

const Container = styled(AnimatedBox).attrs({ ph: 'm', pt: 'm', gap: 16 })`
  border-top-width: 1px;
  border-top-color: ${({ theme }) => theme.colors.lightGrey};
`;
