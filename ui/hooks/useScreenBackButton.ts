import { useNavigation } from '@react-navigation/native';
import { useAndroidBackButton } from './useAndroidBackButton';

/** `useAndroidBackButton` for a screen: beneath another one it stays mounted, but the button isn't meant for it. */
export function useScreenBackButton(handler: () => boolean | undefined) {
  const { isFocused } = useNavigation();
  useAndroidBackButton(() => isFocused() && handler());
}
