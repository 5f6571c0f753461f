import type { VideoPlayer, VideoView } from 'expo-video';

export async function startVideo(player: VideoPlayer, _view: VideoView | null): Promise<void> {
  player.play();
}
