import { useNavigation } from '@react-navigation/native';
import { type MessageDescriptor, useIntl } from 'react-intl';
import { WebURLS } from '@/shared/config/webUrls';
import { CountryCode } from '@/shared/domain/country';
import { RouteNames } from '@/shared/navigation/routeNames';
import { useCountry } from '@/state/app/useCountry';
import { trackHelp } from '@/ui/help/trackHelp';
import { HelpRow } from '../HelpRow';
import { SectionTitle } from '../SectionTitle';
import { messages } from './messages';

interface LegalItem {
  labelMessage: MessageDescriptor;
  onPress: () => void;
  testID: string;
}

/** What the customer has agreed to. */
export function LegalDocuments() {
  const { navigate } = useNavigation();
  const { formatMessage } = useIntl();
  const { countryCode, openLinkCallback } = useCountry();
  const everywhere: LegalItem[] = [
    {
      labelMessage: messages.termsAndConditions,
      onPress: openLinkCallback(WebURLS.TERMS_AND_CONDITIONS),
      testID: 'legal-documents-tc',
    },
    {
      labelMessage: messages.privacyPolicy,
      onPress: openLinkCallback(WebURLS.PRIVACY_POLICY),
      testID: 'legal-documents-privacy',
    },
  ];
  const inTheUS: LegalItem[] = [
    {
      labelMessage: messages.eSignConsent,
      onPress: openLinkCallback(WebURLS.ESIGN_CONSENT),
      testID: 'legal-documents-e-sign-consent',
    },
    {
      labelMessage: messages.loanAgreement,
      onPress: () => navigate(RouteNames.LOAN_AGREEMENT_TERMS, { navigatedFrom: RouteNames.HELP }),
      testID: 'legal-documents-loan-agreement',
    },
  ];
  const items = countryCode === CountryCode.US ? [...everywhere, ...inTheUS] : everywhere;

  return (
    <>
      <SectionTitle {...messages.documents} />
      {items.map(({ labelMessage, onPress, testID }) => {
        const label = formatMessage(labelMessage);
        const press = () => {
          onPress();
          trackHelp('legal_documents', { button_text: label });
        };
        return <HelpRow key={testID} label={label} border onPress={press} testID={testID} />;
      })}
    </>
  );
}
