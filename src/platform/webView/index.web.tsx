import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { frameHasLoaded, travelInFrame } from '@/platform/browserHistory';
import { originOf } from './originOf';
import type { WebViewProps } from './types';

/** A site may refuse to stand in a frame, and the browser doesn't tell the app. */
export const canBeRefused: boolean = true;

/** All that a page may do in a tab of its own, except to take the app's place. */
const SANDBOX = [
  'allow-downloads',
  'allow-forms',
  'allow-modals',
  'allow-popups',
  'allow-popups-to-escape-sandbox',
  'allow-presentation',
  'allow-scripts',
].join(' ');
/** Never for a page of the app's own making: it would have the app's origin, and all that it keeps. */
const WITH_ITS_ORIGIN = `${SANDBOX} allow-same-origin`;

const PICTURE = /^[^?#]+\.(avif|gif|jpe?g|png|svg|webp)([?#]|$)/i;

/** A frame would show a picture in its full size, and a phone only a corner of it. */
const pageOfPicture = (address = '') =>
  PICTURE.test(address)
    ? `<body style="margin: 0"><img alt="" style="display: block; max-width: 100%; margin: auto" src="${address.replace(/&/g, '&amp;').replace(/"/g, '&quot;')}">`
    : undefined;

/** Only pages of the app's own server let the app in. */
function runIn(frame: HTMLIFrameElement | null, script = '') {
  const page = frame?.contentDocument;
  if (!page?.head || !script) return;
  const element = page.createElement('script');
  element.text = script;
  page.head.append(element);
}

export function WebView({
  ref,
  address,
  html = pageOfPicture(address),
  title,
  scriptBefore,
  scriptAfter,
  greeting,
  onPageChange,
  onLoadEnd,
  onMessage,
  renderLoading,
}: WebViewProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const [loads, setLoads] = useState(0);
  const opened = originOf(address ?? 'about:blank');
  // A frame tells of its loads alone. Those that the app asked for say how far they lead.
  const trip = useRef<{ at: number; last: number; asked?: number }>({ at: -1, last: -1 });

  useImperativeHandle(ref, () => {
    const travel = (by: -1 | 1) => {
      trip.current.asked = by;
      travelInFrame(by); // the frame's pages are part of the browser's own history
    };
    return {
      goBack: () => travel(-1),
      goForward: () => travel(1),
      reload() {
        trip.current.asked = 0;
        const page = frame.current;
        if (page?.contentDocument) page.contentWindow?.location.reload();
        else if (page && html !== undefined) page.srcdoc = html;
        else if (page && address) page.src = address;
      },
      injectJavaScript: (script) => runIn(frame.current, script),
    };
  }, [address, html]);

  useEffect(() => {
    function receive({ source, origin, data }: MessageEvent) {
      const isOurs = source === frame.current?.contentWindow && origin === opened;
      if (isOurs && typeof data === 'string') onMessage?.(data);
    }
    window.addEventListener('message', receive);
    return () => window.removeEventListener('message', receive);
  }, [onMessage, opened]);

  useEffect(() => {
    if (loads > 0 && greeting && opened)
      frame.current?.contentWindow?.postMessage(greeting, opened);
  }, [loads, greeting, opened]);

  function pageLoaded() {
    frameHasLoaded();
    const { at, last, asked } = trip.current;
    const now = at + (asked ?? 1);
    trip.current = { at: now, last: asked === undefined ? now : last };
    runIn(frame.current, scriptBefore);
    runIn(frame.current, scriptAfter);
    setLoads((count) => count + 1);
    onPageChange?.({
      url: frame.current?.contentDocument?.URL ?? address ?? '',
      canGoBack: now > 0,
      canGoForward: now < trip.current.last,
    });
    onLoadEnd?.();
  }

  return (
    <View style={styles.page}>
      <iframe
        ref={frame}
        src={address}
        srcDoc={html}
        title={title}
        sandbox={html === undefined ? WITH_ITS_ORIGIN : SANDBOX}
        allow="autoplay; clipboard-write; fullscreen; picture-in-picture"
        onLoad={pageLoaded}
        style={{ flex: 1, border: 'none' }}
      />
      {loads === 0 ? <View style={StyleSheet.absoluteFill}>{renderLoading()}</View> : null}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
