import { zodResolver } from '@hookform/resolvers/zod';
import { useForm } from 'react-hook-form';
import { useDispatch } from 'react-redux';
import { z } from 'zod';
import { useRequestState } from '@/shared/store/useRequestState';
import { Button } from '@/shared/ui/controls/Button';
import { errorMessageOf } from '@/shared/ui/forms/errorMessageOf';
import { FormScreen, ROOM_FOR_ERROR } from '@/shared/ui/forms/FormScreen';
import { TextInput } from '@/shared/ui/forms/TextInput';
import { FormattedMessage } from '@/shared/ui/text/FormattedMessage';
import { resetPasswordRequest } from '@/state/signUp/actions';
import { messages } from './messages';

/** Each rule names its message by the key. */
const schema = z.object({ email: z.string().min(1, 'emailIsEmpty').pipe(z.email('emailNotValid')) });

export function ForgotPasswordScreen() {
  const dispatch = useDispatch();
  const { loading, success } = useRequestState(resetPasswordRequest.loadingKey);
  const { control, handleSubmit, formState } = useForm({
    resolver: zodResolver(schema),
    defaultValues: { email: '' },
  });
  // One link is enough: once it is sent the screen is on its way out.
  const submit = () => {
    if (!loading && !success) handleSubmit((form) => dispatch(resetPasswordRequest.start(form)))();
  };

  return (
    <FormScreen
      footer={
        <Button
          title={messages.sendLink}
          onPress={submit}
          activity={loading}
          testID="reset-password-button"
        />
      }
    >
      <FormattedMessage {...messages.title} type="LargeTitle" center mv="m" role="heading" />
      <FormattedMessage {...messages.subHeader} type="BodyBold" center mb="l" />
      <TextInput
        control={control}
        name="email"
        required
        placeholder={messages.emailPlaceholder}
        errorMessage={errorMessageOf(messages, formState.errors.email)}
        keyboardType="email-address"
        autoComplete="username"
        autoCorrect={false}
        returnKeyType="next"
        returnKeyLabel="send"
        submitBehavior="submit"
        onSubmitEditing={submit}
        style={ROOM_FOR_ERROR}
        testID="forgot-password-email"
      />
    </FormScreen>
  );
}
