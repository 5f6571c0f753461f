import type { ThreeDsWebViewMessage } from '@/state/spend/payNow/types';

/** What a page has posted to the app. Empty, if that isn't JSON. */
export function readPageMessage(text: string): Partial<ThreeDsWebViewMessage> {
  try {
    return JSON.parse(text) ?? {};
  } catch {
    return {};
  }
}
