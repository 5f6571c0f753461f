import { useState } from 'react';
import { useForm } from 'react-hook-form';
import { USState } from '@/shared/domain/country';
import { Button } from '@/ui/controls/Button';
import { DropdownPicker } from '@/ui/forms/DropdownPicker';
import { DATE_SHAPE } from '@/ui/forms/mask';
import { OTPInput, type OTPReport } from '@/ui/forms/OTPInput';
import { SearchInput } from '@/ui/forms/SearchInput';
import { TextInput } from '@/ui/forms/TextInput';
import { Icon } from '@/ui/icons/Icon';
import { Box } from '@/ui/layout/Box';
import { StyledText } from '@/ui/text/StyledText';

const states = [
  { label: 'Select...', value: '' },
  ...Object.entries(USState).map(([value, label]) => ({ label, value })),
];

export function FormsSection() {
  const { control, handleSubmit } = useForm({
    defaultValues: {
      email: '',
      password: '',
      birthday: '',
      name: 'Sam',
      refused: 'no',
      bare: '',
      state: 'TX',
    },
  });
  const [search, setSearch] = useState('');
  const [report, setReport] = useState<OTPReport>();
  const [refused, setRefused] = useState(false);
  return (
    <Box gap={12}>
      <TextInput
        control={control}
        name="email"
        placeholder="Email address"
        testID="email"
        inputMode="email"
      />
      <TextInput control={control} name="password" placeholder="Password" secureTextEntry testID="password" />
      <TextInput
        control={control}
        name="birthday"
        placeholder="Date of birth"
        activePlaceholder="DD/MM/YYYY"
        mask={{ placeholder: 'DD/MM/YYYY', shape: DATE_SHAPE }}
        inputMode="numeric"
        testID="birthday"
      />
      <TextInput
        control={control}
        name="name"
        placeholder="First name"
        autoCapitalize="words"
        successMessage="Nice to meet you"
        testID="name"
      />
      <TextInput
        control={control}
        name="refused"
        placeholder="Postcode"
        errorMessage="Enter a valid postcode"
        left={<Icon name="MagnifyingGlass" size={18} />}
        testID="refused"
      />
      <TextInput control={control} name="bare" testID="bare" aria-label="Without a placeholder" />
      <DropdownPicker control={control} name="state" items={states} placeholder="State" testID="state" />
      <SearchInput
        value={search}
        onChangeText={setSearch}
        onClear={() => setSearch('')}
        testID="search-input"
      />
      <OTPInput
        otpLength={6}
        onChange={setReport}
        codeError={refused}
        containerStyle={{ marginHorizontal: -8 }}
      />
      <StyledText type="Caption" testID="otp-report">
        {JSON.stringify(report)}
      </StyledText>
      <Button
        title="Submit"
        onPress={() => {
          setRefused(!refused);
          handleSubmit(() => {})();
        }}
      />
    </Box>
  );
}
