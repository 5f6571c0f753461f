import { liveChat } from '@/platform/liveChat';
import type { EnvironmentConfig } from '@/shared/config/environments';
import { useCountry } from '@/state/app/useCountry';
import { useHelpFailure } from './useHelpFailure';

type ArticleIds = EnvironmentConfig['OVERDUE_DECLINE_INTERCOM_ID'];

/** Gives what opens an article of the help centre. Ireland reads the British ones. */
export function useHelpArticle() {
  const { alphaCode } = useCountry();
  const fail = useHelpFailure();
  return (ids: ArticleIds) => {
    liveChat.presentArticle(ids[alphaCode] ?? ids.GB).catch(fail);
  };
}
