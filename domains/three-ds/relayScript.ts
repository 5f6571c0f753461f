/** Runs in a bank's page before its content, and sends the app each message that the page posts to its own window. */
export const relayScript = `
  window.addEventListener('message', function (event) {
    var told = Object.assign({ process: 'on3DSVerifyCallback' }, JSON.parse(event.data));
    window.ReactNativeWebView.postMessage(JSON.stringify(told));
  }, false);
  true;
`;
