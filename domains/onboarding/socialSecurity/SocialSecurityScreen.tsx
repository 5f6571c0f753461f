import { VGSFieldType } from '@/platform/vault/fieldKinds';
import { useSmartlookSensitiveRef } from '@/services/sessionRecording';
import { Button } from '@/ui/controls/Button';
import { TouchableIcon } from '@/ui/controls/TouchableIcon';
import { FormScreen, ROOM_FOR_ERROR } from '@/ui/forms/FormScreen';
import { useLoaderShown } from '@/ui/hooks/useLoaderShown';
import { Box } from '@/ui/layout/Box';
import { useModal } from '@/ui/overlays/ModalProvider';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { VGSTextInput } from '@/ui/vault/vaultFields';
import { useAppsFlyerEvent } from '../useAppsFlyerEvent';
import { messages } from './messages';
import { PatriotActModal } from './PatriotActModal';
import { useSocialSecurity } from './useSocialSecurity';

/** Asks American applicants for their social security number, which goes to the vault and never reaches the app. */
export function SocialSecurityScreen() {
  const { showModal, hideModal } = useModal();
  const { isLoading, field, submit } = useSocialSecurity();
  useAppsFlyerEvent('app_social_security_page');

  return (
    <FormScreen
      bounces
      isLoading={useLoaderShown(isLoading)}
      footer={<Button title={messages.readyToSubmit} onPress={submit} testID="social-security-submit-btn" />}
    >
      <FormattedMessage
        {...messages.whatsYourSocialSecurity}
        type="LargeTitle"
        center
        mv="m"
        role="heading"
      />
      <FormattedMessage {...messages.dontWorry} color="darkGrey" center mb="l" />
      <Box ref={useSmartlookSensitiveRef(true)}>
        <VGSTextInput
          {...field}
          fieldType={VGSFieldType.ssn}
          placeholder={messages.socialSecurityNumber}
          refusal={messages.ssnValidationError}
          right={
            <TouchableIcon
              iconName="Info"
              color="amber"
              colorMode="light"
              size={24}
              mh="m"
              accessibilityLabel="US Patriot Act Notice"
              onPress={() =>
                showModal(<PatriotActModal onClose={hideModal} />, { useDefaultContainer: false })
              }
            />
          }
          style={ROOM_FOR_ERROR}
        />
      </Box>
    </FormScreen>
  );
}
