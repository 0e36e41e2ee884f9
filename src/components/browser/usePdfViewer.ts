import { useRef, useState } from 'react';
import { Platform } from 'react-native';
import { AppConfig } from '@/foundation/configuration/appConfig';

const VIEWER = `${AppConfig.pdfViewerBaseUrl}/gview?embedded=true&`;

/** Android's web view can't draw a PDF. There, an online viewer shows those that a page leads to. */
export function usePdfViewer(pageAddress: string) {
  const [viewer, setViewer] = useState<{ of: string; address: string }>();
  const isWatching = useRef(Platform.OS === 'android');
  const opened = useRef(0);

  return {
    /** Of the page or, once it has led to a PDF, of the viewer. */
    address: viewer?.of === pageAddress ? viewer.address : pageAddress,
    /** Tells where the person has got to. Takes notice of one PDF, then of none. */
    follow(url: string) {
      if (!isWatching.current || !url.includes('.pdf') || url.includes(VIEWER)) return;
      isWatching.current = false;
      opened.current += 1;
      // Numbered, since the web view takes no notice of the address that it was given last.
      const address = `${VIEWER}url=${encodeURIComponent(url)}#${opened.current}`;
      setViewer({ of: pageAddress, address });
    },
    /** Takes notice of the next PDF again. */
    watch() {
      isWatching.current = Platform.OS === 'android';
    },
  };
}
