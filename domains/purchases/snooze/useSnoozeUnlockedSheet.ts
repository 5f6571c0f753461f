import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { mixpanelScreenView, trackInteractionWithMixpanel } from '@/services/analytics';
import { getButtonTappedProperties, TrackingContext, TrackingScreenName } from '@/shared/domain/tracking';
import { destinations } from '@/shared/navigation/destinations';
import { navigate } from '@/shared/navigation/navigation';
import { RouteNames } from '@/shared/navigation/routeNames';
import { setSnoozeUnlockedModalVisible } from '@/state/spend/snooze/actions';
import {
  isSnoozeRCASignedSelector,
  snoozeUnlockedModalVisibleSelector,
} from '@/state/spend/snooze/selectors';
import type { BottomSheetHandle } from '@/ui/overlays/BottomSheetModal';
import { commonTrackingParams } from './commonTrackingParams';
import type { SnoozeUnlockBottomSheetVariant } from './SnoozeUnlockBottomSheetVariant';

/** Leads to the dashboard, and tells it whether the customer has signed or turned back. */
const showOutcome = (isSnoozeUnlocked: boolean) => navigate(...destinations.dashboard({ isSnoozeUnlocked }));

/** Opens the sheet about snoozing when the store asks for it, and gives the handlers of its buttons. */
export function useSnoozeUnlockedSheet(variant: SnoozeUnlockBottomSheetVariant) {
  const dispatch = useDispatch();
  const sheet = useRef<BottomSheetHandle>(null);
  const isSigned = useSelector(isSnoozeRCASignedSelector);
  const isAskedFor = useSelector(snoozeUnlockedModalVisibleSelector);
  const isFocused = useIsFocused();
  const isVisible = isAskedFor && isFocused;
  // The names look swapped, but have to stay like this: reports are built on them.
  const screen_name = isSigned ? TrackingScreenName.UNLOCK_SNOOZE : TrackingScreenName.UNLOCKED_SNOOZE;

  useEffect(() => {
    if (!isVisible) return;
    mixpanelScreenView(screen_name, { ...commonTrackingParams, variant });
    sheet.current?.present();
  }, [isVisible, screen_name, variant]);

  const trackTap = (event_name: string, source: { variant: string } | { source_name: string }) =>
    trackInteractionWithMixpanel(
      getButtonTappedProperties({ event_name, screen_name, ...source, ...commonTrackingParams }),
    );
  const dismiss = () => {
    sheet.current?.dismiss();
    dispatch(setSnoozeUnlockedModalVisible(false));
  };

  return {
    sheet,
    isSigned,
    isVisible,
    close() {
      trackTap(isSigned ? TrackingContext.GOT_IT : TrackingContext.MAYBE_LATER, { variant });
      dismiss();
    },
    viewAgreement() {
      trackTap(`${TrackingContext.VIEW_AGREEMENT}_${variant}`, { source_name: variant });
      dismiss();
      navigate(RouteNames.RCA_AGREEMENT_TERMS, {
        ...commonTrackingParams,
        runWhenDone: showOutcome,
        screen_name,
        variant,
      });
    },
  };
}
