import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { FadeIn, FadeOut, useAnimatedRef, useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import styled from 'styled-components/native';
import { AnimatedBox } from '../../layout/AnimatedBox';
import { AbsoluteFillStyle } from '../../layout/styleFragments';
import { ToolTipBubble } from './ToolTipBubble';
import { type ToolTipMeasurement, ToolTipRendererContext, useToolTipState } from './toolTipContexts';

const FADE = 300;
const notMeasured: ToolTipMeasurement = { pageX: 0, pageY: 0, width: 0, height: 0 };

/** Draws the active tooltip above the app, and follows its target without drawing again. */
export function ToolTipRenderer({ children }: { children: ReactNode }) {
  const { elements, activeElementLabel, darkenBackground, enabled } = useToolTipState();
  const element = enabled && activeElementLabel ? elements[activeElementLabel] : undefined;
  const [touched, setTouched] = useState<string>();
  const origin = useAnimatedRef<typeof AnimatedBox>();
  const measurement = useSharedValue(notMeasured);

  const belowTarget = useAnimatedStyle(() => {
    const { pageX, pageY, width, height } = measurement.get();
    const isMeasured = pageX > 0 || pageY > 0 || width > 0 || height > 0;
    return {
      opacity: isMeasured ? 1 : 0,
      transform: [{ translateY: darkenBackground ? pageY : pageY + height }],
    };
  });
  const overTarget = useAnimatedStyle(() => {
    const { pageX, width } = measurement.get();
    return { width, transform: [{ translateX: pageX }] };
  });

  return (
    <ToolTipRendererContext value={{ measurement, origin }}>
      {children}
      <Origin ref={origin} collapsable={false} />
      {element && (
        <Stage
          key={element.label}
          entering={FadeIn.duration(FADE)}
          // A hint fades out only after a tap. When its screen is left, it would otherwise fade over the next screen.
          exiting={touched === element.label ? FadeOut.duration(FADE) : undefined}
          pointerEvents="box-none"
        >
          {darkenBackground && <ToolTipOverlay />}
          <AnimatedBox pointerEvents="box-none" style={belowTarget}>
            {darkenBackground && <AnimatedBox style={overTarget}>{element.node}</AnimatedBox>}
            <ToolTipBubble {...element} onPressIn={() => setTouched(element.label)} />
          </AnimatedBox>
        </Stage>
      )}
    </ToolTipRendererContext>
  );
}

/** Marks the app's top left corner, from which the place of a target is measured. */
const Origin = styled(AnimatedBox)`
  position: absolute;
  top: 0;
  left: 0;
`;

const Stage = styled(AnimatedBox)`
  ${AbsoluteFillStyle}
`;

const ToolTipOverlay = styled(View)`
  ${AbsoluteFillStyle}
  pointer-events: none;
  background-color: ${({ theme }) => theme.colors.medOpacity.slate};
`;
