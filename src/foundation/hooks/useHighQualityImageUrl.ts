import { useMemo } from 'react';

/** The same picture from the image host, sharp at this size. Other addresses pass unchanged. */
export const useHighQualityImageUrl = <Url extends string | undefined>(url: Url, size?: number) =>
  useMemo(() => {
    if (!url || !size) return url;
    const side = Math.ceil(size);
    return url
      .replace('q_auto:best', 'q_100')
      .replace('fl_any_format,', '')
      .replace('f_auto', 'f_jpg')
      .replace('w_270,h_270', `w_${side},h_${side}`);
  }, [url, size]);
