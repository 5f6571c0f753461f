import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { View } from 'react-native';

/** What lies in here is swiped itself: the tabs stay meanwhile. A list or a gesture that takes the touch calls it off. */
export function KeepsTab({ children }: { children: ReactNode }) {
  const navigation = useNavigation();
  const hold = () => navigation.setOptions({ swipeEnabled: false });
  const release = () => navigation.setOptions({ swipeEnabled: true });
  return (
    <View onTouchStart={hold} onTouchEnd={release} onTouchCancel={release}>
      {children}
    </View>
  );
}
