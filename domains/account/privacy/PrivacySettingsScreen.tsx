import { useIntl } from 'react-intl';
import { commonMessages } from '@/i18n/commonMessages';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { RouteNames } from '@/shared/navigation/routeNames';
import { useLDFlag } from '@/state/flags/useLDFlag';
import { SecureAction } from '@/state/settings/types';
import { Button } from '@/ui/controls/Button';
import { LoadingIndicator } from '@/ui/feedback/LoadingIndicator';
import { Box } from '@/ui/layout/Box';
import { ScreenBox } from '@/ui/layout/ScreenBox';
import { ScrollableBox } from '@/ui/layout/ScrollableBox';
import { SettingsSection } from '@/ui/lists/SettingsSection';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { GuardRow } from './GuardRow';
import { messages } from './messages';
import { useMethodName } from './useMethodName';
import { useSupportedBiometrics } from './useSupportedBiometrics';

/** Where customers choose what needs the device's biometric check, and change their passcode. */
export function PrivacySettingsScreen() {
  const { formatMessage } = useIntl();
  const { isReady, isFailed, read } = useSupportedBiometrics();
  const method = useMethodName();
  const hasPasscode = useLDFlag(BooleanFlag.PASSCODE);

  if (!isReady) {
    return (
      <ScreenBox colorMode="light" expanded insetBottomEnabled>
        {isFailed ? (
          <Box expanded justifyContent="center" gap={16} p="l">
            <FormattedMessage {...commonMessages.genericErrorMessage} color="darkGrey" center role="alert" />
            <Button
              title={commonMessages.tryAgain}
              variant="secondary"
              onPress={read}
              testID="retry-button"
            />
          </Box>
        ) : (
          <LoadingIndicator fullscreen />
        )}
      </ScreenBox>
    );
  }
  return (
    <ScreenBox colorMode="light" expanded>
      <ScrollableBox insetBottomEnabled>
        {method !== '' && (
          <GuardRow
            action={SecureAction.LOGIN}
            label={formatMessage(messages.unlockWithBiometrics, { method })}
            testID="settings-item-biometrics-unlock"
          />
        )}
        <GuardRow
          action={SecureAction.SHOW_CARD}
          label={formatMessage(messages.showCardWithBiometric, { type: method })}
          testID="biometrics-settings-show-card"
        />
        {hasPasscode && (
          <SettingsSection
            messages={messages}
            rows={[
              {
                labelMessageId: 'changePasscode',
                route: RouteNames.PASSCODE_CREATE,
                bottomBorder: true,
                testID: 'settings-item-passcode',
              },
            ]}
          />
        )}
      </ScrollableBox>
    </ScreenBox>
  );
}
