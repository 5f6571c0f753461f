import { Icon } from '@/ui/icons/Icon';

/** Marks an access that has ended or soon will. Give it a label where no text beside it says so. */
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
