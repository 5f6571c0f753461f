import { useWindowDimensions } from 'react-native';
import { spacing } from '@/shared/theme/spacing';
import { PictureButton } from '@/ui/controls/PictureButton';
import { Box } from '@/ui/layout/Box';
import { SnappingRow } from '@/ui/lists/SnappingRow';
import { RemoteImage } from '@/ui/retailer/RemoteImage';
import { SectionTitle } from '../SectionTitle';
import { messages } from './messages';
import { useGuideVideos } from './useGuideVideos';

const WIDTH = 350;
const HEIGHT = 250;
/** On phones the row comes to rest at every multiple of a picture's width plus this gap, in points. */
const SNAP = 18;

interface CarouselVideosProps {
  /** The video with this name opens by itself. */
  videoName?: string;
}

/** Short videos on how the service is used. */
export function CarouselVideos({ videoName }: CarouselVideosProps) {
  const { videos, showVideo } = useGuideVideos(videoName);
  const screen = useWindowDimensions();
  const width = Math.min(WIDTH, screen.width - 2 * spacing.values.m);
  return (
    <Box pb="l">
      <SectionTitle {...messages.videos} />
      <SnappingRow
        items={videos}
        keyOf={(video) => video.videoName}
        itemWidth={width}
        snapInterval={width + SNAP}
        renderItem={(video) => (
          <PictureButton
            onPress={() => showVideo(video)}
            accessibilityLabel={toTitle(video.videoName)}
            testID={video.testId}
            style={CORNERS}
          >
            <RemoteImage
              source={{ uri: video.thumbnail }}
              style={[CORNERS, { width, height: (width * HEIGHT) / WIDTH }]}
            />
          </PictureButton>
        )}
        testID="video-list"
      />
    </Box>
  );
}

const CORNERS = { borderRadius: 10 };

/** The title is only for screen readers: the pictures themselves show what the videos are about. */
const toTitle = (videoName: string) =>
  videoName.charAt(0).toUpperCase() + videoName.slice(1).replaceAll('_', ' ');
