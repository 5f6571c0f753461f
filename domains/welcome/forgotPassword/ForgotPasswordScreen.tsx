import { zodResolver } from '@hookform/resolvers/zod';
import { useNavigation } from '@react-navigation/native';
import { useForm } from 'react-hook-form';
import { useDispatch } from 'react-redux';
import { useLoading } from '@/shared/store/useRequestState';
import { resetPasswordRequest } from '@/state/signUp/actions';
import { Button } from '@/ui/controls/Button';
import { errorMessageOf } from '@/ui/forms/errorMessageOf';
import { FormScreen, ROOM_FOR_ERROR } from '@/ui/forms/FormScreen';
import { TextInput } from '@/ui/forms/TextInput';
import { useLoaderShown } from '@/ui/hooks/useLoaderShown';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { signInSchema } from '../signIn/signInSchema';
import { messages } from './messages';

export function ForgotPasswordScreen() {
  const dispatch = useDispatch();
  const { isFocused } = useNavigation();
  const { control, handleSubmit, formState } = useForm({
    resolver: zodResolver(signInSchema.pick({ email: true })),
    defaultValues: { email: '' },
  });
  const { errors, isSubmitSuccessful } = formState;
  // Only what this visit has asked for counts: an earlier visit's request may still be under way.
  const isSending = useLoading(resetPasswordRequest.loadingKey) && isSubmitSuccessful;
  // One link is enough: once it is sent the screen is on its way out.
  const submit = () => {
    if (!isSending && isFocused()) handleSubmit((form) => dispatch(resetPasswordRequest.start(form)))();
  };

  return (
    <FormScreen
      footer={
        <Button
          title={messages.sendLink}
          onPress={submit}
          activity={useLoaderShown(isSending)}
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
        errorMessage={errorMessageOf(messages, errors.email)}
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
