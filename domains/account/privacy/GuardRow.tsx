import { useBiometrics } from '@/domains/lock/biometrics/useBiometrics';
import { useLoading } from '@/shared/store/useRequestState';
import { toggleSecureAction } from '@/state/settings/actions';
import type { SecureAction } from '@/state/settings/types';
import { Toggle } from '@/ui/controls/Toggle';
import { Box } from '@/ui/layout/Box';
import { ListItem } from '@/ui/lists/ListItem';
import { StyledText } from '@/ui/text/StyledText';

interface GuardRowProps {
  action: SecureAction;
  label: string;
  testID: string;
}

/** Turns the biometric check before an action on or off. */
export function GuardRow({ action, label, testID }: GuardRowProps) {
  const { isActionSecure, toggleSecureAction: toggle } = useBiometrics();
  const isAsking = useLoading(toggleSecureAction.loadingKey);
  const isOn = isActionSecure(action);

  const press = () => {
    // The device asks once, however often the row is tapped.
    if (!isAsking) toggle(action);
  };
  return (
    <ListItem
      role="switch"
      aria-checked={isOn}
      colorMode="light"
      bottomBorder
      labelItem={<StyledText expanded>{label}</StyledText>}
      rightItem={
        <Box mr="l">
          <Toggle value={isOn} />
        </Box>
      }
      onPress={press}
      testID={testID}
    />
  );
}
