import type {Visitor} from './types';

const WIDGET_URL = 'https://v2.zopim.com/';

/** The message that the page posts to the app if the widget can't be loaded. */
export const LOAD_FAILED = 'loadFailed';

/** JSON alone isn't safe inside a script element: "</script>" in a name would end the element. */
const toScriptLiteral = (value: unknown) => JSON.stringify(value).replaceAll('<', '\\u003c');

/** Returns a page that opens the provider's chat widget for the visitor, and reopens it if it is minimised. */
export const widgetPage = (accountKey: string, visitor: Visitor) => `<!doctype html>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<body>
<script>
  var visitor = ${toScriptLiteral(visitor)};
  // The widget runs the callbacks that were queued before it loaded.
  var $zopim = function (callback) { $zopim._.push(callback); };
  $zopim._ = [];
  $zopim.set = function (options) { $zopim.set._.push(options); };
  $zopim.set._ = [];
  $zopim.t = Date.now();
  $zopim(function () {
    var chat = $zopim.livechat;
    chat.setName(visitor.name);
    chat.setPhone(visitor.phone);
    chat.theme.setColor('#000');
    chat.window.onHide(function () { chat.window.show(); });
    chat.window.show();
  });
  var script = ($zopim.s = document.createElement('script'));
  script.src = ${toScriptLiteral(`${WIDGET_URL}?${encodeURIComponent(accountKey)}`)};
  script.onerror = function () { ReactNativeWebView.postMessage('${LOAD_FAILED}'); };
  document.body.appendChild(script);
</script>`;
