import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { HtmlFrameProps, PageFailure } from './HtmlFrame';

/** Gives the page in the frame the `window.ReactNativeWebView` to which pages post. A phone's web view has its own. */
const BRIDGE = `window.ReactNativeWebView = { postMessage: function (text) { parent.postMessage(text, '*'); } };`;

const LONGEST_ANSWER = 60_000;

/** Scroll bars take no room in a phone's web view, so they take none here. */
const NO_SCROLL_BARS = '<style>* { scrollbar-width: none; }</style>';

/** Shows the page in a sandboxed frame: its scripts can't reach the app's own page or storage. */
export function HtmlFrame({
  html = '',
  url,
  script = '',
  title,
  onMessage,
  loading,
  onFailure,
  visible = true,
  testID,
}: HtmlFrameProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const fetched = usePage(url, onFailure);
  const page = url ? fetched : html;

  const receive = useEffectEvent(({ source, data }: MessageEvent) => {
    if (source === frame.current?.contentWindow) onMessage?.(String(data));
  });
  useEffect(() => {
    const listener = (event: MessageEvent) => receive(event);
    window.addEventListener('message', listener);
    return () => window.removeEventListener('message', listener);
  }, []);

  if (loading && !page) return loading;
  return (
    <iframe
      ref={frame}
      title={title}
      srcDoc={page.replace('<head>', `<head>${NO_SCROLL_BARS}<script>${BRIDGE}${script}</script>`)}
      sandbox="allow-scripts"
      inert={!visible}
      data-testid={testID}
      style={{ flex: 1, border: 0 }}
    />
  );
}

/** Fetches another site's page. If the frame loaded it, `script` couldn't run and failures would go unnoticed. */
function usePage(url?: string, onFailure?: (failure: PageFailure) => void): string {
  const [page, setPage] = useState({ url, text: '' });
  const fail = useEffectEvent((failure: PageFailure) => onFailure?.(failure));
  useEffect(() => {
    if (!url) return;
    const leaving = new AbortController();
    fetch(url, { signal: AbortSignal.any([leaving.signal, AbortSignal.timeout(LONGEST_ANSWER)]) })
      .then(async (answer) => {
        if (!answer.ok) throw new Error(`${answer.status}`);
        const text = await answer.text();
        setPage({ url, text: text.replace('<head>', `<head><base href="${encodeURI(url)}">`) });
      })
      .catch((error) => {
        if (!leaving.signal.aborted) fail({ title: url, url, description: String(error) });
      });
    return () => leaving.abort();
  }, [url]);
  return page.url === url ? page.text : '';
}
