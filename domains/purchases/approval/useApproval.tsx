import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import { TrackingContext, TrackingEventType, TrackingScreenName } from '@/shared/domain/tracking';
import { useRouteParams } from '@/shared/navigation/routeParams';
import { outcomeOf } from '@/shared/store/outcomeOf';
import type { RootState } from '@/state/rootState';
import { acknowledge3DSPurchaseConfirmation } from '@/state/spend/approvals/actions';
import { setForceCloseModals } from '@/state/spend/unlock/actions';
import { useCloseScreen } from '@/ui/hooks/useCloseScreen';
import { useDisabledBackNavigation } from '@/ui/hooks/useDisabledBackNavigation';
import { useIsSettled } from '@/ui/hooks/useIsSettled';
import { useModal } from '@/ui/overlays/ModalProvider';
import { PurchaseApprovedModal } from './PurchaseApprovedModal';
import { PurchaseCancelModal } from './PurchaseCancelModal';
import { useApprovalTracking } from './useApprovalTracking';

type Step = 'deciding' | 'sending' | 'decided';

const RESULTS = {
  approved: {
    Modal: PurchaseApprovedModal,
    tapped: TrackingContext.THREE_DS_CHALLENGE_APPROVE,
    screen_name: TrackingContext.THREE_DS_CHALLENGE_APPROVED,
  },
  cancelled: {
    Modal: PurchaseCancelModal,
    tapped: TrackingContext.THREE_DS_CHALLENGE_CANCEL,
    screen_name: TrackingContext.THREE_DS_CHALLENGE_CANCELLED,
  },
};

/** One purchase that waits for the customer's decision. */
export function useApproval() {
  const navigation = useNavigation();
  const closeScreen = useCloseScreen();
  const store = useStore<RootState>();
  const { secure3DActionId, merchantName } = useRouteParams<'VarboExpressPurchaseApprovalScreen'>();
  const { showModal, hideModal } = useModal();
  const track = useApprovalTracking(merchantName);
  const [step, setStep] = useState<Step>('deciding');
  const [hasFailed, setHasFailed] = useState(false);
  const isOpen = useRef(true);
  const isSettled = useIsSettled(secure3DActionId, true);
  useDisabledBackNavigation(navigation, step === 'sending');

  useEffect(() => {
    store.dispatch(setForceCloseModals(true));
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, [store]);
  useEffect(() => {
    track(TrackingContext.THREE_DS_CHALLENGE, { event_type: TrackingEventType.SCREEN_VIEW });
  }, [track]);

  const decide = async (decision: keyof typeof RESULTS) => {
    const { Modal, tapped, screen_name } = RESULTS[decision];
    const trackTap = (eventName: string, properties: object) =>
      track(eventName, { event_type: TrackingEventType.BUTTON_TAP, ...properties });
    trackTap(tapped, { screen_name: TrackingScreenName.THREE_DS_CHALLENGE });
    setStep('sending');
    const approved = decision === 'approved';
    store.dispatch(acknowledge3DSPurchaseConfirmation.start({ secure3DActionId, approved }));
    const isDone = await outcomeOf(store, acknowledge3DSPurchaseConfirmation);
    setHasFailed(!isDone);
    setStep(isDone ? 'decided' : 'deciding');
    if (!isDone) return;

    const close = () => {
      trackTap(TrackingContext.THREE_DS_CHALLENGE_DONE, { screen_name, button_text: 'continue' });
      hideModal();
      // If the screen already asks about another purchase, it stays open.
      if (isOpen.current) closeScreen();
    };
    showModal(<Modal merchantName={merchantName} onClose={close} />, {
      dismissable: false,
      top: 16,
      key: secure3DActionId,
    });
  };
  return { decide, canDecide: step === 'deciding' && isSettled, hasFailed, leave: navigation.goBack };
}
