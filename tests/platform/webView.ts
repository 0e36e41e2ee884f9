import { useImperativeHandle } from 'react';
import type { WebPage, WebViewProps } from '@/platform/webView/types';

/** The page on show, as its web view got it, and what was done with it. */
export const shownPage: { props?: WebViewProps; done: string[] } = { done: [] };

const handle: WebPage = {
  goBack: () => void shownPage.done.push('back'),
  goForward: () => void shownPage.done.push('forward'),
  reload: () => void shownPage.done.push('reload'),
  injectJavaScript: (script) => void shownPage.done.push(script),
};

export const canBeRefused = false;

export function WebView(props: WebViewProps) {
  shownPage.props = props;
  useImperativeHandle(props.ref, () => {
    shownPage.done = ['load'];
    return handle;
  }, []);
  return null;
}
