import { AppConfig } from '@/foundation/configuration/appConfig';
import { xAccount } from '@/foundation/links/profileLinks';
import { tweets } from '@/foundation/texts';

/** What the page tells the app when the posts have not come within `PATIENCE` milliseconds. */
export const TIMEOUT_ERROR = 'timeout error';
const PATIENCE = 10000;

/** The handle and the colours come from a server: none of them can end the text that it stands in. */
const escaped = (text: string) => text.replace(/[&<>"']/g, (sign) => `&#${sign.charCodeAt(0)};`);

type Inputs = { handle: string; colorMode: string; background: string };

/** A page in which X's own script draws an account's posts. It tells the app "loaded" when they are there. */
export const timelinePage = ({ handle, colorMode, background }: Inputs) => `<!DOCTYPE html>
<html lang="en">
<head>
  <meta charset="utf-8">
  <meta name="viewport" content="width=device-width, initial-scale=1.0">
</head>
<body style="background-color: ${escaped(background)}">
  <a class="twitter-timeline" data-theme="${colorMode === 'dark' ? 'dark' : 'light'}"
    href="${AppConfig.xProfiles}/${xAccount(handle)}?ref_src=twsrc%5Etfw">${escaped(tweets.tweetsBy + handle)}</a>
  <script>
    var isLoaded = false;
    function tellApp(text) {
      if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(text);
      else window.parent.postMessage(text, '*');
    }
    setTimeout(function () {
      if (!isLoaded) tellApp('${TIMEOUT_ERROR}');
    }, ${PATIENCE});

    window.twttr = window.twttr || { _e: [], ready: function (call) { this._e.push(call); } };
    if (!document.getElementById('twitter-wjs')) {
      var widgets = document.createElement('script');
      widgets.id = 'twitter-wjs';
      widgets.src = ${JSON.stringify(AppConfig.xWidgets)};
      var first = document.getElementsByTagName('script')[0];
      first.parentNode.insertBefore(widgets, first);
    }
    window.twttr.ready(function (widget) {
      widget.events.bind('loaded', function () {
        isLoaded = true;
        tellApp('loaded');
      });
    });
  </script>
</body>
</html>`;
