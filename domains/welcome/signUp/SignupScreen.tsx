import { useRef } from 'react';
import type { TextInputInstance } from 'react-native';
import { PerformanceMeasureView } from '@/platform/performanceProfiler';
import { TrackingContext } from '@/shared/domain/tracking';
import { RouteNames } from '@/shared/navigation/routeNames';
import { useEnv } from '@/state/app/environment';
import { Button } from '@/ui/controls/Button';
import { errorMessageOf } from '@/ui/forms/errorMessageOf';
import { FormScreen, ROOM_FOR_ERROR } from '@/ui/forms/FormScreen';
import { TextInput } from '@/ui/forms/TextInput';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { ArkoseWebView } from '../botChallenge/ArkoseWebView';
import { messages } from './messages';
import { SignUpCheckBoxSection } from './SignUpCheckBoxSection';
import { SignUpNotice } from './SignUpNotice';
import { CREATE_ACCOUNT, useSignUp } from './useSignUp';

export function SignupScreen() {
  const { ARKOSE_REGISTRATION_KEY } = useEnv();
  const { control, errors, isBusy, isDisabled, submit, gate } = useSignUp();
  const password = useRef<TextInputInstance>(null);

  return (
    <PerformanceMeasureView screenName={RouteNames.SIGN_UP}>
      <FormScreen
        onLayout={gate.onLayout}
        footer={
          <>
            <SignUpNotice />
            <Button
              title={CREATE_ACCOUNT}
              onPress={submit}
              disabled={isDisabled}
              activity={isBusy}
              testID="create-account-button"
            />
          </>
        }
        overlay={gate.isMounted && <ArkoseWebView arkoseKey={ARKOSE_REGISTRATION_KEY} {...gate.view} />}
      >
        <FormattedMessage {...messages.title} type="Title2" center mb="m" role="heading" />
        <TextInput
          control={control}
          name="email"
          placeholder={messages.emailPlaceholder}
          errorMessage={errorMessageOf(messages, errors.email)}
          editable={!isBusy}
          keyboardType="email-address"
          autoComplete="email"
          autoCorrect={false}
          contextMenuHidden
          returnKeyType="next"
          submitBehavior="submit"
          onSubmitEditing={() => password.current?.focus()}
          style={ROOM_FOR_ERROR}
          testID="email-field"
          trackingContext={TrackingContext.PERSONAL_DETAILS_EMAIL}
        />
        <TextInput
          ref={password}
          control={control}
          name="password"
          placeholder={messages.passwordPlaceholder}
          errorMessage={errorMessageOf(messages, errors.password)}
          editable={!isBusy}
          secureTextEntry
          autoComplete="new-password"
          returnKeyType="done"
          onSubmitEditing={submit}
          style={ROOM_FOR_ERROR}
          testID="password-field"
          trackingContext={TrackingContext.PERSONAL_DETAILS_PASSWORD}
        />
        <SignUpCheckBoxSection control={control} errors={errors} />
      </FormScreen>
    </PerformanceMeasureView>
  );
}
