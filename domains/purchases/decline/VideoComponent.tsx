import { useIsFocused } from '@react-navigation/native';
import { useEvent } from 'expo';
import { useVideoPlayer, VideoView } from 'expo-video';
import { useState } from 'react';
import { useIntl } from 'react-intl';
import { StyleSheet } from 'react-native';
import styled from 'styled-components/native';
import { coversParent } from '@/platform/Video';
import { TouchArea } from '@/ui/controls/TouchArea';
import { LoadingPlaceholder } from '@/ui/feedback/LoadingPlaceholder';
import { useWhen } from '@/ui/hooks/useWhen';
import { Icon } from '@/ui/icons/Icon';
import { Box } from '@/ui/layout/Box';
import { RemoteImage } from '@/ui/retailer/RemoteImage';
import { videoMessages as messages } from './messages';

interface VideoComponentProps {
  /** The video's address. */
  source: string;
  thumbnail: string;
}

const HEIGHT = 250;
/** How far the video may shrink on a short phone, to leave room for the text. */
const LEAST_HEIGHT = 120;

const PlaySign = styled(Box).attrs({ centered: true, justifyContent: 'center' })`
  width: 64px;
  height: 64px;
  margin: auto;
  border-radius: 32px;
  background-color: ${({ theme }) => theme.colors.highOpacity.slate};
`;

/** Plays once its picture is tapped, and only while its screen is in front. */
export function VideoComponent({ source, thumbnail }: VideoComponentProps) {
  const { formatMessage } = useIntl();
  const isFocused = useIsFocused();
  const player = useVideoPlayer(source);
  const { status } = useEvent(player, 'statusChange', { status: player.status });
  const [isStarted, setIsStarted] = useState(false);

  useWhen(!isFocused, () => player.pause());

  const start = () => {
    setIsStarted(true);
    player.play();
  };
  return (
    <Box expanded minHeight={LEAST_HEIGHT} maxHeight={HEIGHT} mv="m" borderRadius={10} overflow="hidden">
      <VideoView player={player} contentFit="cover" style={coversParent} />
      {!isStarted && (
        <TouchArea
          onPress={start}
          aria-label={formatMessage(messages.play)}
          style={StyleSheet.absoluteFill}
          testID="video-thumbnail"
        >
          <RemoteImage source={{ uri: thumbnail }} style={StyleSheet.absoluteFill} />
          <PlaySign>
            <Icon name="Play" color="white" size={28} />
          </PlaySign>
        </TouchArea>
      )}
      {status !== 'readyToPlay' && !isStarted && (
        <Box position="absolute" width="100%">
          <LoadingPlaceholder height={HEIGHT} m="none" />
        </Box>
      )}
    </Box>
  );
}
