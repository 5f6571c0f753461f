import type { VideoPlayer, VideoView } from 'expo-video';

/** Fails if the browser doesn't let a video start with sound. `player.play()` wouldn't tell. */
export async function startVideo(_player: VideoPlayer, view: VideoView | null): Promise<void> {
  const video: HTMLVideoElement | null | undefined = view?.nativeRef.current;
  await video?.play();
}
