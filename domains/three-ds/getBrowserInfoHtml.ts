/** A page that tells the app, as soon as it has loaded, what a bank wants to know about the browser. */
export const getBrowserInfoHtml = `<!doctype html>
<html>
<head>
<meta name="viewport" content="width=device-width, initial-scale=1, maximum-scale=1, user-scalable=no">
<script>
  function collect() {
    var device = window.screen;
    var browser = window.navigator;
    var offset = new Date().getTimezoneOffset();
    return {
      ScreenWidth: device ? device.width : '',
      ScreenHeight: device ? device.height : '',
      ColorDepth: device ? device.colorDepth : '',
      UserAgent: browser ? browser.userAgent : '',
      TimeZoneOffset: offset,
      TimeZone: offset,
      Language: browser ? browser.language || browser.browserLanguage : '',
      JavaEnabled: browser ? browser.javaEnabled() : false,
      JavascriptEnabled: true,
      AcceptHeader: 'application/json'
    };
  }
  function tell(message) {
    window.ReactNativeWebView.postMessage(JSON.stringify(message));
  }
  window.onload = function () {
    try {
      tell({ status: 200, process: 'browserInfo', browserInfo: collect() });
    } catch (error) {
      tell({ name: error.name, message: error.message });
    }
  };
</script>
</head>
<body></body>
</html>`;
