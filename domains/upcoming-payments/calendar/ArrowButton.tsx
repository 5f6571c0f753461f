import { useIntl } from 'react-intl';
import styled from 'styled-components/native';
import { TouchArea } from '@/ui/controls/TouchArea';
import { Icon } from '@/ui/icons/Icon';
import { upcomingMessages as messages } from '../messages';

interface ArrowButtonProps {
  /** Where the arrow stands in its button, which is larger than the arrow. */
  alignItems: 'flex-start' | 'flex-end';
  direction: 'previous' | 'next';
  disabled: boolean;
  onPress: () => void;
}

const ARROWS = {
  previous: 'ChevronLeft',
  next: 'ChevronRight',
} as const;

/** Turns to another month, week or day. */
export function ArrowButton({ alignItems, direction, disabled, onPress }: ArrowButtonProps) {
  const { formatMessage } = useIntl();
  return (
    <ArrowButtonContainer
      alignItems={alignItems}
      aria-label={formatMessage(messages[direction])}
      disabled={disabled}
      onPress={onPress}
      testID={`arrow-${direction}`}
    >
      <Icon name={ARROWS[direction]} color={disabled ? 'darkGrey' : 'slate'} height={14} width={8} />
    </ArrowButtonContainer>
  );
}

const ArrowButtonContainer = styled(TouchArea)<Pick<ArrowButtonProps, 'alignItems'>>`
  width: 44px;
  height: 44px;
  justify-content: center;
  align-items: ${({ alignItems }) => alignItems};
`;
