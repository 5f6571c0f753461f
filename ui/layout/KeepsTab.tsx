import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { View } from 'react-native';

/** For content that is swiped itself: while a finger is on it, the tabs can't be swiped. */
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
