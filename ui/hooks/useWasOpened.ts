import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';

/** Whether the screen has been in front. It may be drawn before anybody opens it. */
export function useWasOpened() {
  const isInFront = useIsFocused();
  const [wasOpened, setWasOpened] = useState(isInFront);
  if (isInFront && !wasOpened) setWasOpened(true);
  return wasOpened;
}
