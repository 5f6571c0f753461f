import { useEffect, useEffectEvent, useRef } from 'react';
import type { ChallengeFrameProps } from './ChallengeFrame';

/** What a web view has and a frame lacks. */
const BRIDGE = `<script>
  window.ReactNativeWebView = { postMessage: function (text) { parent.postMessage(text, '*'); } };
</script>`;

/** The page is another company's: in its sandbox it reaches nothing of the app. */
export function ChallengeFrame({ html, onMessage, visible }: ChallengeFrameProps) {
  const frame = useRef<HTMLIFrameElement>(null);

  const receive = useEffectEvent(({ source, data }: MessageEvent) => {
    if (source === frame.current?.contentWindow) onMessage(String(data));
  });
  useEffect(() => {
    const listener = (event: MessageEvent) => receive(event);
    window.addEventListener('message', listener);
    return () => window.removeEventListener('message', listener);
  }, []);

  return (
    <iframe
      ref={frame}
      title="Security check"
      srcDoc={html.replace('<head>', `<head>${BRIDGE}`)}
      sandbox="allow-scripts"
      inert={!visible}
      data-testid="bot-challenge"
      style={{ flex: 1, border: 0 }}
    />
  );
}
