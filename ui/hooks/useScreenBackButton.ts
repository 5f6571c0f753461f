import { useNavigation } from '@react-navigation/native';
import { useAndroidBackButton } from './useAndroidBackButton';

/** Like `useAndroidBackButton`, but the handler is only called while its screen is in front. */
export function useScreenBackButton(handler: () => boolean | undefined) {
  const { isFocused } = useNavigation();
  useAndroidBackButton(() => isFocused() && handler());
}
