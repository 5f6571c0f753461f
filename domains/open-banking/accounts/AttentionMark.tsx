import { Icon } from '@/ui/icons/Icon';

/** Says that Varbo's access to an account has expired or soon will. Needs a label if no text beside it says so. */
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
