import { liveChat } from '@/platform/liveChat';
import type { EnvironmentConfig } from '@/shared/config/environments';
import { WebURLS } from '@/shared/config/webUrls';
import { useCountry } from '@/state/app/useCountry';
import { useHelpFailure } from './useHelpFailure';

type ArticleIds = EnvironmentConfig['OVERDUE_DECLINE_INTERCOM_ID'];

/** Returns a function that opens a help article or, in Ireland, where the live chat can't start, a web page. */
export function useHelpArticle() {
  const { alphaCode, openLinkCallback } = useCountry();
  const openWebPage = openLinkCallback(WebURLS.CUSTOMER_SUPPORT);
  const fail = useHelpFailure();
  return (ids: ArticleIds, present = liveChat.presentArticle) => {
    const id = ids[alphaCode];
    if (id) present(id).catch(fail);
    else openWebPage();
  };
}
