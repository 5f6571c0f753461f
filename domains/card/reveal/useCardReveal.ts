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
  /** The log entry of a refused check begins with this. */
  source?: string;
  /** The message for the customer if the whole card can't be fetched. */
  describeFailure?: (error: unknown) => string;
}

/**
 * The whole card, for one view and nowhere else. It is dropped when the view closes, when the customer leaves the app,
 * and by `drop`. Each of these also ends a check or a fetch that is under way.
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

  /** Does nothing while another reveal is under way, or while `isAllowed` is false. */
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
      // The phone is only asking for its PIN, so the check goes on. A card that is already shown is dropped.
      if (isDeviceCheckOpen()) return show(({ fullCard: _, ...others }) => others);
      setAway(true);
      drop();
    },
  );

  // An iPhone takes the picture for its app switcher before the card is dropped, so the card is masked by then.
  useAppStateHook((state) => setLeaving(state === 'inactive'));

  return {
    ...shown,
    fullCard: shown.fullCard && isLeaving ? maskCard(shown.fullCard) : shown.fullCard,
    /** The app is in front, and no outstanding task has to be done first. */
    isAllowed,
    reveal,
    drop,
  };
}
