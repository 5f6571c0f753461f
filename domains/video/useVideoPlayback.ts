import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { useAppStateHook } from '@/ui/hooks/useAppStateHook';

/** A video starts as soon as it can, and pauses when the customer leaves its screen or the app. */
export function useVideoPlayback() {
  const [paused, setPaused] = useState(false);
  const [status, setStatus] = useState<'loading' | 'loaded' | 'failed'>('loading');

  const pause = useCallback(() => setPaused(true), []);
  useFocusEffect(useCallback(() => pause, [pause]));
  useAppStateHook(pause);

  return {
    paused,
    status,
    toggle: () => setPaused(!paused),
    playerProps: {
      onLoad: () => setStatus('loaded'),
      onError: () => setStatus('failed'),
      onStop: pause,
    },
  };
}
