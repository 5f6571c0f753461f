import type { ThreeDsWebViewMessage } from '@/state/spend/payNow/types';

/** What a page has posted to the app. Nothing, if it isn't in the words of a check. */
export function readPageMessage(text: string): Partial<ThreeDsWebViewMessage> {
  try {
    return JSON.parse(text) ?? {};
  } catch {
    return {};
  }
}
