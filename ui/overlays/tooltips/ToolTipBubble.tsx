import { useAnimatedStyle } from 'react-native-reanimated';
import styled from 'styled-components/native';
import { values } from '@/shared/theme/spacing';
import { TouchArea } from '../../controls/TouchArea';
import { AnimatedBox } from '../../layout/AnimatedBox';
import { StyledText } from '../../text/StyledText';
import { Triangle, TriangleDirection } from './Triangle';
import { useToolTipRenderer } from './toolTipContexts';
import type { ToolTipElement } from './toolTipState';
import { useToolTip } from './useToolTip';

interface ToolTipBubbleProps extends ToolTipElement {
  onPressIn: () => void;
}

/** The hint itself: it points up at its target and goes when it is tapped. */
export function ToolTipBubble({ label, title, text, arrowPadding = 'm', onPressIn }: ToolTipBubbleProps) {
  const { removeToolTip } = useToolTip();
  const renderer = useToolTipRenderer();
  const besideTarget = useAnimatedStyle(() => ({
    paddingLeft: Math.max(renderer?.measurement.get().pageX ?? 0, values.m),
  }));
  return (
    <AnimatedBox pr="s" alignItems="flex-start" pointerEvents="box-none" style={besideTarget}>
      <TouchArea onPressIn={onPressIn} onPress={() => removeToolTip({ label, markAsSeen: true })}>
        <Pointer direction={TriangleDirection.up} width={16} height={8} inset={values[arrowPadding]} />
        <Container colorMode="dark" p="m" gap={4}>
          {title && (
            <StyledText type="BodyBold" color="white">
              {title}
            </StyledText>
          )}
          {text && <StyledText color="white">{text}</StyledText>}
        </Container>
      </TouchArea>
    </AnimatedBox>
  );
}

const Pointer = styled(Triangle)<{ inset: number }>`
  margin: 4px 0 0 ${({ inset }) => inset}px;
`;

const Container = styled(AnimatedBox)`
  align-self: flex-start;
  border-radius: 8px;
`;
