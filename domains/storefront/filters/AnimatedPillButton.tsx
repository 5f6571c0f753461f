import type { ComponentProps } from 'react';
import { PillButton } from '@/ui/controls/PillButton';
import { Icon } from '@/ui/icons/Icon';
import { AnimatedBox } from '@/ui/layout/AnimatedBox';

interface AnimatedPillButtonProps
  extends Pick<ComponentProps<typeof PillButton>, 'title' | 'testID' | 'selected' | 'tracking'> {
  pill: string;
  /** Shows an arrow, because the pill opens a list to choose from. */
  chevron?: boolean;
  onPress: (pill: string) => void;
}

export const AnimatedPillButton = ({
  pill,
  chevron = false,
  onPress,
  ...button
}: AnimatedPillButtonProps) => (
  <PillButton
    {...button}
    onPress={() => onPress(pill)}
    border
    borderWidth={1}
    contentProps={CONTENT}
    rightItem={<CloseMark shown={Boolean(button.selected)} />}
    iconName={chevron ? 'ChevronDown' : undefined}
    iconProps={CHEVRON}
  />
);

const CONTENT = { mh: 'm', marginTop: 6, marginBottom: 6 } as const;
const CHEVRON = { color: 'forestGreen', size: 12, ml: 's' } as const;

const CloseMark = ({ shown }: { shown: boolean }) => (
  <AnimatedBox
    alignItems="flex-end"
    overflow="hidden"
    style={{
      width: shown ? 24 : 0,
      opacity: shown ? 1 : 0,
      transitionProperty: ['width', 'opacity'],
      transitionDuration: 200,
    }}
  >
    <Icon name="Close" color="white" size={8} />
  </AnimatedBox>
);
