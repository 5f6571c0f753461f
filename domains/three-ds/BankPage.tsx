import { useEffect, useRef, useState } from 'react';
import { type HostInstance, Platform, View } from 'react-native';
import styled from 'styled-components/native';
import { HtmlFrame, type HtmlFrameProps } from '@/platform/HtmlFrame';
import { readFrom } from '@/platform/screenReader';
import { mixpanelTrack } from '@/services/analytics';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { useLDFlag } from '@/state/flags/useLDFlag';
import type { PayNow3dsOutcome, ThreeDsChallenge } from '@/state/spend/payNow/types';
import { LoadingIndicator } from '@/ui/feedback/LoadingIndicator';
import { useBackgroundState } from '@/ui/hooks/useBackgroundState';
import { readPageMessage } from './readPageMessage';
import { relayScript } from './relayScript';

interface BankPageProps {
  challenge: ThreeDsChallenge;
  /** The analytics event for a reload of the page. */
  reloadEvent: string;
  /** Called when the page says how the check has ended. */
  onEnd: (outcome: PayNow3dsOutcome & { status: string }) => void;
  /** Called when the page couldn't be loaded. */
  onFailure: HtmlFrameProps['onFailure'];
  testID?: string;
  pageTestID?: string;
}

/** A page of the customer's bank. It covers its parent to ask something, or checks the device without being seen. */
export function BankPage({
  challenge: { html, url, visible },
  reloadEvent,
  onEnd,
  onFailure,
  testID = 'challenge-view',
  pageTestID,
}: BankPageProps) {
  const page = useRef<HostInstance>(null);
  const life = useReloads(reloadEvent);

  // The page covers what had the focus, so screen readers and the keyboard are moved to the page.
  useEffect(() => {
    if (visible) return readFrom(page.current);
  }, [visible]);

  const hear = (text: string) => {
    const message = readPageMessage(text);
    if (message.process !== 'on3DSVerifyCallback') return;
    const { status, title, message: explanation } = message;
    if (status) onEnd({ status, title, message: explanation });
  };

  return (
    <Cover ref={page} visible={visible} tabIndex={-1} testID={testID}>
      <HtmlFrame
        key={life}
        html={html}
        url={html ? undefined : url}
        script={relayScript}
        title="Your bank"
        loading={visible ? <LoadingIndicator fullscreen /> : undefined}
        onMessage={hear}
        onFailure={onFailure}
        visible={visible}
        testID={pageTestID}
      />
    </Cover>
  );
}

/** Counts the returns after which the page has to reload, to learn what was approved in the bank's own app. */
function useReloads(event: string): number {
  const [count, setCount] = useState(0);
  const reloads = useLDFlag(BooleanFlag.WEBVIEW_3DS_RELOAD) && Platform.OS !== 'android';
  useBackgroundState(() => {
    if (!reloads) return;
    mixpanelTrack(event);
    setCount((before) => before + 1);
  });
  return count;
}

const Cover = styled(View)<{ visible: boolean }>`
  position: absolute;
  top: 0;
  width: 100%;
  height: ${({ visible }) => (visible ? '100%' : 0)};
  overflow: hidden;
  background-color: ${({ theme }) => theme.colors.white};
  outline-width: 0;
`;
