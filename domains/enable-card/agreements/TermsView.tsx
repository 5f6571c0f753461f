import { useIntl } from 'react-intl';
import { HtmlFrame } from '@/platform/HtmlFrame';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { useLDFlag } from '@/state/flags/useLDFlag';
import { autoBillingSignature } from './autoBillingSignature';
import { agreementMessages as messages } from './messages';
import { termsTemplate } from './termsTemplate';
import { termsTemplateV2 } from './termsTemplateV2';

const PAGES = { '1.0.0': termsTemplate, '2.0.0': termsTemplateV2 };

/** The terms of auto billing, in the version that the customer signs with a purchase. */
export function TermsView() {
  const { formatMessage } = useIntl();
  const isForAllPurchases = useLDFlag(BooleanFlag.AUTOBILLING_MASTER_TOGGLE);
  return (
    <HtmlFrame
      html={PAGES[autoBillingSignature(isForAllPurchases).version]}
      title={formatMessage(messages.autoBillingTerms)}
      bounces={false}
    />
  );
}
