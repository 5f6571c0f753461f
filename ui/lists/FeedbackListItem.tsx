import type { ComponentProps, ReactNode } from 'react';
import styled from 'styled-components/native';
import { trackInteractionWithMixpanel } from '@/services/analytics';
import { TrackingAction, TrackingItem } from '@/shared/domain/tracking';
import { innerFocusRing } from '../controls/focusRing';
import { TouchArea } from '../controls/TouchArea';
import type { TrackingProps } from '../controls/useTracking';
import { Box } from '../layout/Box';
import { StyledText } from '../text/StyledText';
import { type TextValue, useTextValue } from '../text/TextValue';
import type { TypographyVariant } from '../text/Typography';

interface FeedbackListItemProps
  extends Omit<ComponentProps<typeof Box>, 'children'>,
    Pick<TrackingProps, 'tracking'> {
  title?: TextValue;
  titleType?: TypographyVariant;
  onPress: () => void;
  leftItem?: ReactNode;
  rightItem?: ReactNode;
  /** Whether this option is chosen. Leave it out where there is nothing to choose. */
  active?: boolean;
}

/** An option in a list to choose from. `Box` props and `style` apply to the row itself. */
export function FeedbackListItem({
  title,
  titleType = 'Body',
  onPress,
  leftItem,
  rightItem,
  active,
  testID,
  tracking,
  ...row
}: FeedbackListItemProps) {
  const label = useTextValue(title);

  const press = () => {
    onPress();
    trackInteractionWithMixpanel(tracking, {
      eventName: `${TrackingItem.BUTTON}_${TrackingAction.PRESSED}`,
      params: { id: testID, label, button_text: label },
    });
  };

  return (
    <TouchArea
      onPress={press}
      selected={active}
      pressedStyle={{ opacity: 0.8 }}
      testID={testID ?? 'highlighted-list-item'}
      style={[innerFocusRing, { borderRadius: row.borderRadius }]}
    >
      {/* With `expanded` in place of `flexGrow`, the row could lose its height when a phone lays the list out again */}
      <Item active={active} horizontal centered flexGrow={1} justifyContent="space-between" p="l" {...row}>
        {leftItem}
        <StyledText type={titleType} style={{ flexShrink: 1 }}>
          {label}
        </StyledText>
        {rightItem}
      </Item>
    </TouchArea>
  );
}

/** The row lies below the focus ring, or its background would hide the ring. */
const Item = styled(Box)<{ active?: boolean }>`
  z-index: -1;
  pointer-events: none;
  ${({ theme, active }) => active && `background-color: ${theme.colors.paleGreen};`}
`;
