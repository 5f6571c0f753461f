import { useWindowDimensions } from 'react-native';

/** What the phone has room for beside the number pad. */
export function useRoom() {
  const { height } = useWindowDimensions();
  return {
    spacious: height >= 640,
    /** Under the keys. On smaller phones it would lie upon them. */
    forToast: height >= 780,
  };
}
