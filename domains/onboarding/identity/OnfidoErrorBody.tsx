import { OnfidoDocumentType } from '@/platform/identityCapture/documentType';
import { useCountry } from '@/state/app/useCountry';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { errorMessages as messages } from './messages';
import { OnfidoTipBox } from './OnfidoTipBox';

/** The short and the full name of each document. */
const NAMES = {
  [OnfidoDocumentType.PASSPORT]: [messages.passportShort, messages.passport],
  [OnfidoDocumentType.DRIVING_LICENCE]: [messages.drivingLicenseShort, messages.drivingLicense],
  [OnfidoDocumentType.NATIONAL_IDENTITY_CARD]: [messages.idCardShort, messages.idCard],
};

interface OnfidoErrorBodyProps {
  /** The document that was refused. Absent if its check failed. */
  docType?: OnfidoDocumentType;
}

export function OnfidoErrorBody({ docType }: OnfidoErrorBodyProps) {
  const { alphaCode: countryName } = useCountry();
  if (!docType) {
    return (
      <>
        <FormattedMessage {...messages.titleGeneric} type="Title1" center mv="m" role="heading" />
        <FormattedMessage {...messages.line1Generic} color="darkGrey" center mb="xl" />
        <OnfidoTipBox variant="secondTry" />
      </>
    );
  }
  const [short, full] = NAMES[docType].map((name) => (
    <FormattedMessage key={name.id} {...name} color="darkGrey" />
  ));
  return (
    <>
      <FormattedMessage {...messages.titleDocument} type="Title1" center mv="m" role="heading" />
      <FormattedMessage
        {...messages.line1Document}
        values={{ countryName, docType: short }}
        color="darkGrey"
        center
        mb="xl"
      />
      <FormattedMessage
        {...messages.line2Document}
        values={{ countryName, docType: full }}
        color="darkGrey"
        center
      />
    </>
  );
}
