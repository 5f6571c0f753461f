import { useForm } from 'react-hook-form';
import { useDispatch } from 'react-redux';
import { ENVIRONMENT_NAMES, type EnvironmentName } from '@/shared/config/environments';
import { setAppEnv } from '@/state/app/actions';
import { useEnv } from '@/state/app/environment';
import { Button } from '@/ui/controls/Button';
import { DropdownPicker } from '@/ui/forms/DropdownPicker';

const items = ENVIRONMENT_NAMES.map((name) => ({ label: name, value: name }));

/** Chooses the environment of the back end. After a choice, the app restarts. */
export function EnvironmentPicker() {
  const dispatch = useDispatch();
  const { control } = useForm({ values: { env: useEnv().FRIENDLY_NAME } });
  return (
    <>
      <DropdownPicker
        control={control}
        name="env"
        items={items}
        placeholder="Environment"
        onValueChange={(name) => dispatch(setAppEnv(name as EnvironmentName))}
        testID="playground-environment"
      />
      <Button
        variant="text"
        title="Reset Env"
        overrideTextProps={{ color: 'varboGreen' }}
        onPress={() => dispatch(setAppEnv())}
        testID="playground-reset-environment"
      />
    </>
  );
}
