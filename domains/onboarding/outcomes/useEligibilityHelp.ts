import { useSelector } from 'react-redux';
import { liveChat } from '@/platform/liveChat';
import { settings } from '@/shared/config/settings';
import { WebURLS } from '@/shared/config/webUrls';
import { openLink } from '@/shared/device/openLink';
import { CountryCode } from '@/shared/domain/country';
import { useEnv } from '@/state/app/environment';
import { useCountry } from '@/state/app/useCountry';
import { customerDetailsSelector } from '@/state/customer/selectors';
import { useHelpFailure } from '@/ui/help/useHelpFailure';

/** Where somebody who can't have credit learns why, and whom they can ask. */
export function useEligibilityHelp() {
  const { countryCode, openLinkCallback } = useCountry();
  const { INTERCOM_SIGNING_UP_TO_VARBO_ARTICLE_ID } = useEnv();
  const isCustomer = useSelector(customerDetailsSelector) !== undefined;
  const fail = useHelpFailure();

  const openArticle = async () => {
    // The chat already knows a customer: an unidentified login would make them somebody else there.
    if (!isCustomer) await liveChat.loginUnidentified();
    await liveChat.presentArticle(INTERCOM_SIGNING_UP_TO_VARBO_ARTICLE_ID);
  };

  if (countryCode === CountryCode.US) {
    return {
      showRequirements: openLinkCallback(WebURLS.US_ELIGIBILITY),
      contactSupport: () => openLink(`mailto:${settings.app.SUPPORT_EMAIL.US}`),
    };
  }
  const openHelpCentre = openLinkCallback(WebURLS.CUSTOMER_SUPPORT);
  return {
    // The live chat, which shows the article, can't start in Ireland.
    showRequirements: countryCode === CountryCode.IE ? openHelpCentre : () => openArticle().catch(fail),
    contactSupport: openHelpCentre,
  };
}
