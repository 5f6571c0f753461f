import { zodResolver } from '@hookform/resolvers/zod';
import { useForm } from 'react-hook-form';
import { useDispatch } from 'react-redux';
import { useRequestState } from '@/shared/store/useRequestState';
import { resetPasswordRequest } from '@/state/signUp/actions';
import { Button } from '@/ui/controls/Button';
import { errorMessageOf } from '@/ui/forms/errorMessageOf';
import { FormScreen, ROOM_FOR_ERROR } from '@/ui/forms/FormScreen';
import { TextInput } from '@/ui/forms/TextInput';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { signInSchema } from '../signIn/signInSchema';
import { messages } from './messages';

export function ForgotPasswordScreen() {
  const dispatch = useDispatch();
  const { loading, success } = useRequestState(resetPasswordRequest.loadingKey);
  const { control, handleSubmit, formState } = useForm({
    resolver: zodResolver(signInSchema.pick({ email: true })),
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
