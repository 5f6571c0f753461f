/** Runs in a bank's page before its own content: what the page says to its window, the app hears too. */
export const relayScript = `
  window.addEventListener('message', function (event) {
    var told = Object.assign({ process: 'on3DSVerifyCallback' }, JSON.parse(event.data));
    window.ReactNativeWebView.postMessage(JSON.stringify(told));
  }, false);
  true;
`;
