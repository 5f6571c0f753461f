import { useNavigation } from '@react-navigation/native';
import { useDispatch } from 'react-redux';
import { CountryCode } from '@/shared/domain/country';
import { RouteNames } from '@/shared/navigation/routeNames';
import { useCountry } from '@/state/app/useCountry';
import { setSelectedVideo } from '@/state/customer/actions';
import type { SelectedVideo } from '@/state/customer/types';
import { useWhen } from '@/ui/hooks/useWhen';

const EVERYWHERE = [
  {
    videoName: 'tips_to_ensure_your_purchase_is_successful',
    testId: 'tips-to-ensure-your-purchase-is-successful',
  },
  { videoName: 'how_to_make_a_purchase_online', testId: 'how-to-make-a-purchase' },
];
const IN_EUROPE = [
  ...EVERYWHERE,
  { videoName: 'getting_your_refund_after_a_return', testId: 'getting-your-refund-after-a-return' },
  { videoName: 'how_to_use_rewards', testId: 'how-to-use-rewards' },
];

/** The country's guide videos. The one with the wanted name opens by itself. */
export function useGuideVideos(wanted?: string) {
  const dispatch = useDispatch();
  const { navigate } = useNavigation();
  const { countryCode, getS3URL } = useCountry();
  const videos = (countryCode === CountryCode.US ? EVERYWHERE : IN_EUROPE).map(
    (video): SelectedVideo => ({
      ...video,
      source: getS3URL({ fileName: `${video.videoName}.mp4` }),
      thumbnail: getS3URL({ fileName: `${video.videoName}.png` }),
    }),
  );

  const showVideo = (video: SelectedVideo) => {
    dispatch(setSelectedVideo(video));
    navigate(RouteNames.FULL_SCREEN_VIDEO);
  };
  const named = videos.find(({ videoName }) => videoName === wanted);
  // Goes by the name, since the list is built anew when the country arrives.
  useWhen(named?.videoName, () => named && showVideo(named));

  return { videos, showVideo };
}
