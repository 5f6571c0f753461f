import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useIntl } from 'react-intl';
import type { LayoutChangeEvent } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { toast } from '@/shared/device/toast';
import { setArkoseReset, setArkoseShouldMount } from '@/state/signUp/actions';
import {
  signUpArkoseChallengeSelector,
  signUpArkoseShouldMountSelector,
  signUpArkoseTokenSelector,
} from '@/state/signUp/selectors';
import { useWhen } from '@/ui/hooks/useWhen';
import { useLoadingOverlay } from '../useLoadingOverlay';
import { messages } from './messages';
import { useArkoseUnmount } from './useArkoseUnmount';

/** How long a customer waits for a token before they may try again. */
const PATIENCE = 20_000;

interface ChallengeGateOptions {
  /** The feature flag for the challenge on this screen. When it is off, the form doesn't wait for a token. */
  isRequired: boolean | undefined;
  /** The customer has begun to fill in the form: the check starts in the background. */
  isBegun: boolean;
  /** Whether the form was sent, and the customer waits for the outcome. */
  isBusy: boolean;
  /** Sends the form. The token is empty if the form needs none. */
  submit: (token: string) => Promise<void>;
}

/** Holds a form that is ready to be sent until a token says that a person has filled it in. */
export function useChallengeGate({ isRequired = false, isBegun, isBusy, submit }: ChallengeGateOptions) {
  const dispatch = useDispatch();
  const { formatMessage } = useIntl();
  const token = useSelector(signUpArkoseTokenSelector);
  const isChallenged = useSelector(signUpArkoseChallengeSelector) && isRequired;
  const isSessionWanted = useSelector(signUpArkoseShouldMountSelector);
  const isFocused = useIsFocused();
  const [submitPending, setSubmitPending] = useState(false);
  const [isSending, setSending] = useState(false);
  const [maxHeight, setMaxHeight] = useState(0);

  const challengeShown = submitPending && isChallenged;
  const isWaiting = submitPending && isRequired && !isChallenged && !token;
  const isOpen = submitPending && !isChallenged && !isWaiting;

  const returnForm = () => setSubmitPending(false);
  const giveUp = useEffectEvent(() => {
    toast.error(formatMessage(messages.error));
    dispatch(setArkoseReset());
    returnForm();
  });

  useWhen(isBegun && isFocused, () => dispatch(setArkoseShouldMount(true)));

  useEffect(() => {
    if (!isWaiting) return;
    const timer = setTimeout(() => giveUp(), PATIENCE);
    return () => clearTimeout(timer);
  }, [isWaiting]);

  // A failure or another form may have ended the challenge. Without a new one, no token would come.
  useWhen(isWaiting && !isSessionWanted, () => dispatch(setArkoseShouldMount(true)));

  useWhen(isOpen, async () => {
    setSubmitPending(false);
    setSending(true);
    await submit(token);
    setSending(false);
  });

  useLoadingOverlay(isWaiting || isOpen || isSending || isBusy);
  useArkoseUnmount(returnForm, useNavigation());

  return {
    /** Sends a valid form as soon as the challenge allows it. */
    enter: () => setSubmitPending(true),
    /**
     * Only the form in front runs a challenge. Otherwise it could send a token that was made for the covered form, with
     * another key.
     */
    isMounted: isRequired && isSessionWanted && isFocused,
    /** Props for `ArkoseWebView`. */
    view: {
      visible: challengeShown,
      maxHeight,
      onError: returnForm,
    },
    /** For the container that the challenge covers: measures where the challenge rests. */
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => setMaxHeight(nativeEvent.layout.y),
  };
}
