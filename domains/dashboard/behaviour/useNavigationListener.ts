import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

/** Hears an event of the screen's own navigation. */
export function useNavigationListener(event: 'focus' | 'blur', callback: () => void) {
  const navigation = useNavigation();
  const listener = useEffectEvent(callback);
  useEffect(() => navigation.addListener(event, () => listener()), [navigation, event]);
}
