import {
  type NavigationProp,
  type ParamListBase,
  useIsFocused,
  useNavigation,
} from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useIntl } from 'react-intl';
import type { LayoutChangeEvent } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { toast } from '@/shared/device/toast';
import { globalLoaderRequest } from '@/state/globalLoader/actions';
import { setArkoseReset, setArkoseShouldMount } from '@/state/signUp/actions';
import {
  signUpArkoseChallengeSelector,
  signUpArkoseShouldMountSelector,
  signUpArkoseTokenSelector,
} from '@/state/signUp/selectors';
import { messages } from './messages';
import { useArkoseUnmount } from './useArkoseUnmount';

/** How long a customer waits for a token before they may try again. */
const PATIENCE = 20_000;

interface ChallengeGateOptions {
  /** The screen's flag. Without the challenge the gate is always open. */
  isRequired: boolean | undefined;
  /** The customer has begun to fill in the form: the check starts in the background. */
  isBegun: boolean;
  /** Sends the form, with a token or an empty text. */
  submit: (token: string) => void;
}

/** Holds a form that is ready to be sent until a token says that a person has filled it in. */
export function useChallengeGate({ isRequired = false, isBegun, submit }: ChallengeGateOptions) {
  const dispatch = useDispatch();
  const { formatMessage } = useIntl();
  const token = useSelector(signUpArkoseTokenSelector);
  const isChallenged = useSelector(signUpArkoseChallengeSelector) && isRequired;
  const isSessionWanted = useSelector(signUpArkoseShouldMountSelector);
  const isFocused = useIsFocused();
  const [submitPending, setSubmitPending] = useState(false);
  const [maxHeight, setMaxHeight] = useState(0);

  const isWaiting = submitPending && isRequired && !isChallenged && !token;
  const isOpen = submitPending && !isChallenged && !isWaiting;

  const beginWait = useEffectEvent(() => {
    dispatch(globalLoaderRequest(true));
    if (!isSessionWanted) dispatch(setArkoseShouldMount(true));
  });
  const giveUp = useEffectEvent(() => {
    toast.error(formatMessage(messages.error));
    dispatch(setArkoseReset());
    setSubmitPending(false);
  });
  const pass = useEffectEvent(() => {
    submit(token);
    setSubmitPending(false);
  });

  useEffect(() => {
    if (isBegun && isFocused) dispatch(setArkoseShouldMount(true));
  }, [isBegun, isFocused, dispatch]);

  useEffect(() => {
    if (!isWaiting) return;
    beginWait();
    const timer = setTimeout(() => giveUp(), PATIENCE);
    return () => {
      clearTimeout(timer);
      dispatch(globalLoaderRequest(false));
    };
  }, [isWaiting, dispatch]);

  useEffect(() => {
    if (isOpen) pass();
  }, [isOpen]);

  useArkoseUnmount(() => setSubmitPending(false), useNavigation<NavigationProp<ParamListBase>>());

  return {
    /** To be called with a valid form. */
    enter: () => setSubmitPending(true),
    isMounted: isRequired && isSessionWanted,
    /** For the view of the challenge. */
    view: {
      visible: submitPending && isChallenged,
      maxHeight,
      onError: () => setSubmitPending(false),
    },
    /** For the container that the challenge covers. */
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => setMaxHeight(nativeEvent.layout.y),
  };
}
