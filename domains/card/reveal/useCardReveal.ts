import { useEffect, useRef, useState } from 'react';
import { useIntl } from 'react-intl';
import { useStore } from 'react-redux';
import { defineMessages } from '@/i18n/defineMessages';
import { toast } from '@/shared/device/toast';
import { useOutstandingTasks } from '@/state/customer/useOutstandingTasks';
import type { RootState } from '@/state/rootState';
import { useAppStateHook } from '@/ui/hooks/useAppStateHook';
import { useBackgroundState } from '@/ui/hooks/useBackgroundState';
import { maskCard } from '../cardDetails';
import { isDeviceCheckOpen } from './deviceCheck';
import { type Reveal, revealCard } from './revealCard';

const { cardFecthError } = defineMessages({
  cardFecthError: {
    id: 'purchase.hooks.cardFecthError',
    defaultMessage: 'There was an error fetching card details. Please try again',
  },
});

interface RevealOptions {
  /** Names a refused check in the log. */
  source?: string;
  /** What the customer reads when the vault gives nothing. */
  describeFailure?: (error: unknown) => string;
}

/**
 * The whole card, for one view. It lives in that view alone, and goes when the view does, when the customer leaves the
 * app, and with `drop`. That also ends the check and the fetch under way.
 */
export function useCardReveal({ source = 'doBioAuthentication', describeFailure }: RevealOptions = {}) {
  const { formatMessage } = useIntl();
  const store = useStore<RootState>();
  const { tasks } = useOutstandingTasks();
  const [shown, show] = useState<Reveal>({});
  const [isAway, setAway] = useState(false);
  const underWay = useRef<AbortController>(undefined);
  const [isLeaving, setLeaving] = useState(false);
  const isAllowed = tasks.length === 0 && !isAway;

  const onFailure = (error: unknown) =>
    toast.error(describeFailure?.(error) ?? formatMessage(cardFecthError));

  /** While one is under way, another does nothing. */
  const reveal = async ({ isAsked = true } = {}) => {
    if (underWay.current || !isAllowed) return;
    const own = new AbortController();
    underWay.current = own;
    if (isAsked) show((now) => ({ ...now, isChecking: true }));
    await revealCard({ store, signal: own.signal, isAsked, source, show, onFailure });
    if (underWay.current === own) underWay.current = undefined;
  };

  const drop = () => {
    underWay.current?.abort();
    underWay.current = undefined;
    show({});
  };

  useEffect(() => () => underWay.current?.abort(), []);

  useBackgroundState(
    () => setAway(false),
    () => {
      // The customer is still there, but has to be recognised again.
      if (isDeviceCheckOpen()) return show(({ fullCard: _, ...others }) => others);
      setAway(true);
      drop();
    },
  );

  // An iPhone pictures the app for its switcher before the card could go.
  useAppStateHook((state) => setLeaving(state === 'inactive'));

  return {
    ...shown,
    fullCard: shown.fullCard && isLeaving ? maskCard(shown.fullCard) : shown.fullCard,
    /** The customer is there, and has nothing else left to do before. */
    isAllowed,
    reveal,
    drop,
  };
}
