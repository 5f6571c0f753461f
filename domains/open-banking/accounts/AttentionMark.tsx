import { Icon } from '@/ui/icons/Icon';

/** An access that has ended, or is about to. Say it in words where nothing beside it does. */
export const AttentionMark = ({ label }: { label?: string }) => (
  <Icon
    name="ExclamationMarkCircle"
    color="errorRed"
    size={16.5}
    ml="xs"
    accessibilityLabel={label}
    testID="exclamation-mark"
  />
);
