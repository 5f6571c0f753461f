import { type ReactNode, type Ref, useEffect, useEffectEvent, useImperativeHandle, useState } from 'react';
import { Layer } from './Layer';
import { Sheet, type SheetProps } from './Sheet';
import { useScreenLeft } from './useScreenLeft';

export interface BottomSheetHandle {
  present: () => void;
  dismiss: () => void;
}

interface BottomSheetModalProps extends Omit<SheetProps, 'closing' | 'onClose' | 'onClosed'> {
  ref?: Ref<BottomSheetHandle>;
  /** Called once the sheet has gone, whatever closed it. */
  onDismiss?: () => void;
  children?: ReactNode;
}

interface Opening {
  /** Counts the openings: each draws a new sheet, without the state of the last one. */
  count: number;
  phase: 'closed' | 'open' | 'closing';
}

const open = (opening: Opening): Opening =>
  opening.phase === 'open' ? opening : { count: opening.count + 1, phase: 'open' };
const close = (opening: Opening): Opening =>
  opening.phase === 'open' ? { ...opening, phase: 'closing' } : opening;

/** A sheet that slides up over the app. It closes when the customer leaves its screen. */
export function BottomSheetModal({ ref, onDismiss, ...sheet }: BottomSheetModalProps) {
  const [{ count, phase }, setOpening] = useState<Opening>({ count: 0, phase: 'closed' });
  const shown = phase === 'closed' ? 0 : count;
  const dismissed = useEffectEvent(() => onDismiss?.());
  const dismiss = () => setOpening(close);

  useImperativeHandle(ref, () => ({ present: () => setOpening(open), dismiss: () => setOpening(close) }), []);
  useScreenLeft(dismiss);

  useEffect(() => {
    if (shown) return dismissed;
  }, [shown]);

  if (!shown) return null;
  const closed = () => setOpening((now) => (now.count === shown ? { count, phase: 'closed' } : now));
  return (
    <Layer>
      <Sheet key={shown} {...sheet} closing={phase === 'closing'} onClose={dismiss} onClosed={closed} />
    </Layer>
  );
}
