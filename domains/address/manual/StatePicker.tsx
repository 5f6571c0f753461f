import type { Control } from 'react-hook-form';
import { useIntl } from 'react-intl';
import { USState } from '@/shared/domain/country';
import { useRouteParams } from '@/shared/navigation/routeParams';
import { DropdownPicker } from '@/ui/forms/DropdownPicker';
import type { TextValue } from '@/ui/text/TextValue';
import { messages } from './messages';
import type { ManualFields } from './useManualAddress';

interface StatePickerProps {
  control: Control<ManualFields>;
  errorMessage?: TextValue;
}

const states = Object.entries(USState).map(([value, label]) => ({ label, value }));

export function StatePicker({ control, errorMessage }: StatePickerProps) {
  const { domain, sub_feature } = useRouteParams<'AddressManualPage'>();
  const { formatMessage } = useIntl();
  const none = { label: formatMessage(messages.statePlaceholder), value: '' };
  return (
    <DropdownPicker
      control={control}
      name="state"
      items={[none, ...states]}
      placeholder={messages.state}
      errorMessage={errorMessage}
      testID="address-state-input"
      trackingProperties={{
        event_name: 'manual_address_entry_select_state',
        domain,
        screen_name: 'manual_address_entry',
        sub_feature,
      }}
    />
  );
}
