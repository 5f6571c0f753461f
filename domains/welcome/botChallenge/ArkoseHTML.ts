import { settings } from '@/shared/config/settings';
import { formatString } from '@/shared/domain/text';

/** The events of the vendor's script that are reported to the app by name only. */
const PLAIN_EVENTS = ['onReady', 'onReset', 'onHide', 'onSuppress', 'onShown', 'onShow'];

/** The page in which the vendor's script checks the customer. It tells the app of each event by a message. */
export function ArkoseHTML({ arkoseKey }: { arkoseKey: string }): string {
  const script = formatString(settings.app.BOT_CHALLENGE_SCRIPT_URL, { KEY: encodeURIComponent(arkoseKey) });
  return `<!doctype html>
<html lang="en">
<head>
<title>Security check</title>
<meta name="viewport" content="width=device-width, initial-scale=1, maximum-scale=1, user-scalable=0">
<style>body { display: flex; justify-content: center; margin: 0; }</style>
<script>
  function post(message) { window.ReactNativeWebView.postMessage(JSON.stringify(message)); }
  function setupEnforcement(enforcement) {
    var config = {
      selector: '#challenge',
      mode: 'inline',
      data: { id: 'failwhale' },
      onCompleted: function (response) { post({ callback: 'onCompleted', token: response.token }); },
      onError: function (response) { post({ callback: 'onError', response: response }); },
      onFailed: function (response) { post({ callback: 'onFailed', response: response }); },
    };
    ${JSON.stringify(PLAIN_EVENTS)}.forEach(function (name) {
      config[name] = function () { post({ callback: name }); };
    });
    enforcement.setConfig(config);
  }
  function loadEnforcement() {
    var script = document.createElement('script');
    script.src = ${JSON.stringify(script)};
    script.dataset.callback = 'setupEnforcement';
    script.async = script.defer = true;
    // A script that got lost on the way is asked for until it comes.
    script.onerror = function () { setTimeout(loadEnforcement, 1000); };
    document.head.appendChild(script);
  }
  loadEnforcement();
</script>
</head>
<body><div id="challenge"></div></body>
</html>`;
}
