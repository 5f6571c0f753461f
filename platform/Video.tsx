import { useEventListener } from 'expo';
import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, type ViewStyle } from 'react-native';
import { startVideo } from './startVideo';

interface VideoProps {
  /** The video file's address. */
  source: string;
  paused: boolean;
  onLoad: () => void;
  onError: () => void;
  /** Called when the video stops by itself: at its end, or because a browser doesn't let it start. */
  onStop: () => void;
}

/** Covers its parent with a video that has no controls. */
export function Video({ source, paused, onLoad, onError, onStop }: VideoProps) {
  const view = useRef<VideoView>(null);
  const player = useVideoPlayer(source);

  useEventListener(player, 'statusChange', ({ status }) => {
    if (status === 'readyToPlay') onLoad();
    if (status === 'error') onError();
  });
  useEventListener(player, 'playToEnd', () => {
    player.seekBy(-player.duration);
    onStop();
  });

  const stop = useEffectEvent(onStop);
  useEffect(() => {
    if (paused) player.pause();
    else startVideo(player, view.current).catch(() => stop());
  }, [player, paused]);

  return (
    <VideoView
      ref={view}
      player={player}
      nativeControls={false}
      contentFit="cover"
      playsInline
      style={coversParent}
    />
  );
}

/** Makes a `VideoView` cover its parent. Without width and height, a browser would give the video a size of its own. */
export const coversParent: ViewStyle = { ...StyleSheet.absoluteFill, width: '100%', height: '100%' };
