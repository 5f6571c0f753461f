import { useIntl } from 'react-intl';
import { ddError } from '@/services/logging';
import { useCountry } from '@/state/app/useCountry';
import { offerSupportEmail } from '../hooks/offerSupportEmail';

/** Returns a handler for when the help centre fails to open: it offers the customer an e-mail to support. */
export function useHelpFailure() {
  const { formatMessage } = useIntl();
  const { countryCode } = useCountry();
  return (error: unknown) => {
    ddError('Intercom help centre', { message: 'Intercom errored while opening the help centre', error });
    offerSupportEmail(countryCode, formatMessage);
  };
}
