import { useBoxTracking } from '../layout/useBoxTracking';
import { TouchArea, type TouchAreaProps } from './TouchArea';
import type { TrackingProps } from './useTracking';

interface PictureButtonProps
  extends Pick<TouchAreaProps, 'style' | 'children'>,
    Pick<TrackingProps, 'tracking' | 'testID'> {
  accessibilityLabel?: string;
  onPress: () => void;
}

/** A card that is mostly picture. It fades while it is pressed: the picture would hide a `PressLayer`. */
export function PictureButton({ onPress, tracking, testID = 'selectable-box', ...area }: PictureButtonProps) {
  const { trackPress } = useBoxTracking({ testID, tracking });
  const press = () => {
    trackPress();
    onPress();
  };
  return <TouchArea {...area} testID={testID} onPress={press} pressedStyle={PRESSED} />;
}

const PRESSED = { opacity: 0.7 };
