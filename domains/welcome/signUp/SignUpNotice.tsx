import { PatriotActModal } from '@/domains/onboarding/socialSecurity/PatriotActModal';
import { WebURLS } from '@/shared/config/webUrls';
import { CountryCode } from '@/shared/domain/country';
import { TrackingContext } from '@/shared/domain/tracking';
import { useCountry } from '@/state/app/useCountry';
import { useModal } from '@/ui/overlays/ModalProvider';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { WebLink } from '@/ui/text/WebLink';
import { messages } from './messages';

/** What customers read before they create an account: in Britain the terms, in the US the Patriot Act notice. */
export function SignUpNotice() {
  const { select } = useCountry();
  return select({ [CountryCode.GB]: <AcceptanceNotice />, [CountryCode.US]: <PatriotActNotice /> });
}

const AcceptanceNotice = () => (
  <FormattedMessage
    {...messages.readAndAccepted}
    type="Caption"
    center
    mb="m"
    values={{
      tcLink: (
        <WebLink
          {...messages.tcLink}
          type="CaptionBold"
          url={WebURLS.TERMS_AND_CONDITIONS}
          testID="why-varbo-terms-conditions-link"
          trackingContext={TrackingContext.TERMS_AND_CONDITIONS}
        />
      ),
      ppLink: (
        <WebLink
          {...messages.ppLink}
          type="CaptionBold"
          url={WebURLS.PRIVACY_POLICY}
          testID="why-varbo-privacy-policy-link"
          trackingContext={TrackingContext.PRIVACY_POLICY}
        />
      ),
    }}
  />
);

function PatriotActNotice() {
  const { showModal, hideModal } = useModal();
  return (
    <FormattedMessage
      {...messages.patriotActNotice}
      type="Caption"
      color="brightBlue"
      textDecorationLine="underline"
      center
      mb="xl"
      onPress={() => showModal(<PatriotActModal onClose={hideModal} />, { useDefaultContainer: false })}
    />
  );
}
