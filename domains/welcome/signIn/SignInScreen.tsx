import { useNavigation } from '@react-navigation/native';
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
import { Box } from '@/ui/layout/Box';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { ArkoseWebView } from '../botChallenge/ArkoseWebView';
import { messages } from './messages';
import { useSignIn } from './useSignIn';

export function SignInScreen() {
  const { navigate } = useNavigation();
  const { ARKOSE_LOGIN_KEY } = useEnv();
  const { control, errors, isBusy, isChanged, submit, gate } = useSignIn();
  const password = useRef<TextInputInstance>(null);

  return (
    <PerformanceMeasureView screenName={RouteNames.SIGN_IN}>
      <FormScreen
        onLayout={gate.onLayout}
        overlay={gate.isMounted && <ArkoseWebView arkoseKey={ARKOSE_LOGIN_KEY} {...gate.view} />}
      >
        <FormattedMessage {...messages.welcomeBack} type="Title2" center mb="m" role="heading" />
        <TextInput
          control={control}
          name="email"
          placeholder={messages.emailPlaceholder}
          errorMessage={errorMessageOf(messages, errors.email)}
          editable={!isBusy}
          keyboardType="email-address"
          autoComplete="username"
          autoCorrect={false}
          returnKeyType="next"
          submitBehavior="submit"
          onSubmitEditing={() => password.current?.focus()}
          style={ROOM_FOR_ERROR}
          testID="login-email"
          trackingContext={TrackingContext.LOGIN_EMAIL}
        />
        <TextInput
          ref={password}
          control={control}
          name="password"
          placeholder={messages.passwordPlaceholder}
          errorMessage={errorMessageOf(messages, errors.password)}
          editable={!isBusy}
          secureTextEntry
          autoComplete="current-password"
          returnKeyType="done"
          onSubmitEditing={submit}
          style={ROOM_FOR_ERROR}
          testID="login-password"
          trackingContext={TrackingContext.LOGIN_PASSWORD}
        />
        <Box alignItems="flex-end">
          <FormattedMessage
            {...messages.forgottenPassword}
            type="Subheadline"
            color="brightBlue"
            onPress={() => navigate(RouteNames.FORGOT_PASSWORD)}
            testID="forgotten-password"
            trackingContext={TrackingContext.FORGOTTEN_PASSWORD}
          />
        </Box>
        <Box mt="l" style={{ pointerEvents: gate.view.visible ? 'none' : 'auto' }}>
          <Button
            title={messages.signIn}
            onPress={submit}
            disabled={isBusy || !isChanged}
            activity={isBusy}
            testID="get-started-button"
            trackingContext={TrackingContext.LOGIN}
          />
          <Button
            variant="text"
            title={messages.signUp}
            onPress={() => navigate(RouteNames.SIGN_UP)}
            mt="m"
            overrideTextProps={{ color: 'slate' }}
            testID="login-page-go-to-sign-up"
            trackingContext={TrackingContext.SIGNUP}
          />
        </Box>
      </FormScreen>
    </PerformanceMeasureView>
  );
}
