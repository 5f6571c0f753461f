import { ImpactFeedbackStyle, impactAsync } from 'expo-haptics';
import { useEffect } from 'react';
import { useIntl } from 'react-intl';
import { useDispatch, useSelector } from 'react-redux';
import { mixpanelTrack } from '@/services/analytics';
import { copyText } from '@/shared/device/copyText';
import { toast } from '@/shared/device/toast';
import { TrackingContext, TrackingEventType } from '@/shared/domain/tracking';
import { destinations } from '@/shared/navigation/destinations';
import { canGoBack, goBack, navigate } from '@/shared/navigation/navigation';
import { setViewed } from '@/state/viewed/actions';
import { getViewedSelector } from '@/state/viewed/selectors';
import { VIEWED_ITEM } from '@/state/viewed/types';
import { useWhen } from '@/ui/hooks/useWhen';
import { inviteMessages, messages } from './messages';
import { shareLink } from './shareLink';
import { useInviteLink } from './useInviteLink';
import { useReferralTerms } from './useReferralTerms';
import { useRewards } from './useRewards';

export function useReferral() {
  const dispatch = useDispatch();
  const { formatMessage } = useIntl();
  const rewards = useRewards();
  const { link, askForLink } = useInviteLink();
  const openTerms = useReferralTerms();
  const isViewed = useSelector(getViewedSelector(VIEWED_ITEM.REFER_A_FRIEND_SCREEN));

  useEffect(() => {
    mixpanelTrack(TrackingContext.REFERRAL_HOME, { event_type: TrackingEventType.SCREEN_VIEW });
  }, []);
  useWhen(!isViewed, () => dispatch(setViewed(VIEWED_ITEM.REFER_A_FRIEND_SCREEN)));

  const failWithoutLink = () => {
    toast.error(formatMessage(messages.generalErrorMessage));
    askForLink();
  };

  const copy = async () => {
    if (!link) return failWithoutLink();
    impactAsync(ImpactFeedbackStyle.Heavy);
    const isCopied = await copyText(link, formatMessage(messages.linkCopied));
    if (isCopied) trackTap(TrackingContext.REFERRAL_HOME_COPY_LINK);
    else toast.error(formatMessage(messages.generalErrorMessage));
  };

  const share = () => {
    if (!link) return failWithoutLink();
    const values = rewards && { reward: rewards.refereeReward };
    const message = rewards?.isSame ? inviteMessages.sameAmount : inviteMessages.differentAmount;
    shareLink(
      link,
      values && formatMessage(message, values),
      values && formatMessage(inviteMessages.subject, values),
    );
    trackTap(TrackingContext.REFERRAL_HOME_SHARE_LINK, formatMessage(messages.shareYourLink));
  };

  const termsOpener = (event: string) =>
    openTerms &&
    (() => {
      openTerms();
      trackTap(event, formatMessage(messages.termsAndConditions));
    });

  const leave = () => {
    trackTap(TrackingContext.REFERRAL_HOME_BACK);
    if (canGoBack()) goBack();
    else navigate(...destinations.dashboard());
  };

  return {
    rewards,
    link,
    copy,
    share,
    leave,
    /** Missing where there are no terms to read. */
    openHelp: termsOpener(TrackingContext.REFERRAL_HOME_HELP),
    openTerms: termsOpener(TrackingContext.REFERRAL_HOME_TERMS_AND_CONDITIONS),
  };
}

const trackTap = (event: string, button_text?: string) =>
  mixpanelTrack(event, {
    event_type: TrackingEventType.BUTTON_TAP,
    screen_name: TrackingContext.REFERRAL_HOME,
    ...(button_text && { button_text }),
  });
