import { type ReactNode, useMemo, useRef, useState } from 'react';
import {
  ActivityIndicator,
  type HostInstance,
  PanResponder,
  type StyleProp,
  View,
  type ViewStyle,
} from 'react-native';
import styled, { useTheme } from 'styled-components/native';
import { ShadowStyle } from './styleFragments';

interface RefreshControlProps {
  refreshing: boolean;
  onRefresh?: () => void;
  /** The scroll view passes its own style here, and itself as `children`. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** How far the list has to be pulled, in points. */
const FAR_ENOUGH = 64;

/** Pull to refresh for browsers: finger or mouse pull down a list that is scrolled to its top. */
export function RefreshControl({ refreshing, onRefresh, style, children }: RefreshControlProps) {
  const { colors } = useTheme();
  const frame = useRef<HostInstance>(null);
  const [pulled, setPulled] = useState(0);

  // Must stay the same object while the list is being pulled: a new one would not know of the pull.
  const { panHandlers } = useMemo(() => {
    const isAtTop = () => (frame.current as unknown as HTMLElement).lastElementChild?.scrollTop === 0;
    return PanResponder.create({
      onMoveShouldSetPanResponderCapture: (_event, { dx, dy }) => dy > 8 && dy > Math.abs(dx) && isAtTop(),
      // The pull goes on even if the list scrolls or the mouse selects text on its way.
      onPanResponderTerminationRequest: () => false,
      onPanResponderMove: (_event, { dy }) => setPulled(Math.min(dy, FAR_ENOUGH)),
      onPanResponderRelease: (_event, { dy }) => {
        setPulled(0);
        if (dy >= FAR_ENOUGH) onRefresh?.();
      },
      onPanResponderTerminate: () => setPulled(0),
    });
  }, [onRefresh]);

  const shown = refreshing ? FAR_ENOUGH : pulled;
  return (
    <Frame {...panHandlers} ref={frame} isPulled={pulled > 0} style={style}>
      {shown > 0 && (
        <Puck style={{ top: shown - 40, opacity: shown / FAR_ENOUGH }}>
          <ActivityIndicator
            color={colors.green.dark}
            animating={refreshing}
            hidesWhenStopped={false}
            aria-label="Refresh"
          />
        </Puck>
      )}
      {children}
    </Frame>
  );
}

const Frame = styled(View)<{ isPulled: boolean }>`
  ${({ isPulled }) => isPulled && 'user-select: none;'}
`;

const Puck = styled(View)`
  ${ShadowStyle}
  position: absolute;
  z-index: 1;
  align-self: center;
  padding: 8px;
  border-radius: 20px;
  background-color: ${({ theme }) => theme.colors.white};
`;
