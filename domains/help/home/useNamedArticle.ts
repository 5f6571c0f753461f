import { useEffect, useEffectEvent, useRef } from 'react';
import { liveChat } from '@/platform/liveChat';
import { useEnv } from '@/state/app/environment';
import { useCountry } from '@/state/app/useCountry';
import { useHelpFailure } from '@/ui/help/useHelpFailure';

/** Opens the article that `keyword` stands for, but only one until the screen closes. Ireland has no articles. */
export function useNamedArticle(keyword?: string) {
  const { alphaCode } = useCountry();
  const env = useEnv();
  const fail = useEffectEvent(useHelpFailure());
  const hasOpened = useRef(false);
  const articles = new Map([
    ['purchase-declined-by-bank', env.PURCHASE_DECLINED_BY_BANK_INTERCOM_ARTICLE_ID],
    ['purchase-declined-by-gps', env.PURCHASE_DECLINED_BY_GPS_INTERCOM_ARTICLE_ID],
  ]);
  const articleId = articles.get(keyword ?? '')?.[alphaCode];

  useEffect(() => {
    if (!articleId || hasOpened.current) return;
    hasOpened.current = true;
    liveChat.presentArticle(articleId).catch((error) => fail(error));
  }, [articleId]);
}
