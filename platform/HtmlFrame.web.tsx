import { useEffect, useEffectEvent, useRef } from 'react';
import type { HtmlFrameProps } from './HtmlFrame';

/** What a web view has and a frame lacks. */
const BRIDGE = `<script>
  window.ReactNativeWebView = { postMessage: function (text) { parent.postMessage(text, '*'); } };
</script>`;

/** In its sandbox the page reaches nothing of the app. */
export function HtmlFrame({ html, title, onMessage, visible = true, testID }: HtmlFrameProps) {
  const frame = useRef<HTMLIFrameElement>(null);

  const receive = useEffectEvent(({ source, data }: MessageEvent) => {
    if (source === frame.current?.contentWindow) onMessage?.(String(data));
  });
  useEffect(() => {
    const listener = (event: MessageEvent) => receive(event);
    window.addEventListener('message', listener);
    return () => window.removeEventListener('message', listener);
  }, []);

  return (
    <iframe
      ref={frame}
      title={title}
      srcDoc={html.replace('<head>', `<head>${BRIDGE}`)}
      sandbox="allow-scripts"
      inert={!visible}
      data-testid={testID}
      style={{ flex: 1, border: 0 }}
    />
  );
}
