import { useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** What the phone has room for beside the number pad. */
export function useRoom() {
  const { height } = useWindowDimensions();
  const { top, bottom } = useSafeAreaInsets();
  return {
    spacious: height - top - bottom >= 640,
    /** Whether a toast fits below the number pad, without covering its keys. */
    forToast: height >= 780,
  };
}
