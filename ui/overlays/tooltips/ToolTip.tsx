import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { measure, useAnimatedRef, useFrameCallback } from 'react-native-reanimated';
import { AnimatedBox } from '../../layout/AnimatedBox';
import { useIsCovered } from '../Beneath';
import { useScreenLeft } from '../useScreenLeft';
import { useToolTipRenderer } from './toolTipContexts';
import type { ToolTipContent } from './toolTipState';
import { useToolTip } from './useToolTip';

interface ToolTipProps extends ToolTipContent {
  /** What the hint points at. */
  children: ReactNode;
  /** Must be unique: the device stores it once the hint has been seen. */
  label: string;
  /** Dims the screen around the target. */
  darkenBackground?: boolean;
  disable?: boolean;
}

/** Gives its content a hint. Once it has been seen, the device doesn't show it again. */
export function ToolTip({
  children,
  label,
  darkenBackground = false,
  disable = false,
  ...content
}: ToolTipProps) {
  const { state, addToolTip, removeToolTip } = useToolTip();
  const renderer = useToolTipRenderer();
  const target = useAnimatedRef<typeof AnimatedBox>();
  const isWithdrawn = useIsCovered() || disable;
  const isActive = state.enabled && state.activeElementLabel === label;

  const follow = useFrameCallback(() => {
    const place = measure(target);
    const origin = renderer && measure(renderer.origin);
    if (!place || !origin) return;
    const { width, height } = place;
    const pageX = place.pageX - origin.pageX;
    const pageY = place.pageY - origin.pageY;
    const last = renderer.measurement.get();
    const isSame =
      pageX === last.pageX && pageY === last.pageY && width === last.width && height === last.height;
    if (!isSame) renderer.measurement.set({ pageX, pageY, width, height });
  }, false);

  const register = useEffectEvent(() => addToolTip({ ...content, node: children, label, darkenBackground }));
  const withdraw = useEffectEvent((markAsSeen: boolean) => removeToolTip({ label, markAsSeen }));

  useEffect(() => {
    if (isWithdrawn) withdraw(false);
    else register();
  }, [isWithdrawn]);

  useEffect(() => () => withdraw(true), []);

  useEffect(() => {
    if (!isActive) return;
    follow.setActive(true);
    return () => follow.setActive(false);
  }, [isActive, follow]);

  useScreenLeft(() => {
    if (isActive) withdraw(true);
  });

  return (
    <AnimatedBox ref={target} collapsable={false} opacity={isActive && darkenBackground ? 0 : 1}>
      {children}
    </AnimatedBox>
  );
}
