import { useMemo } from 'react';
import { encode } from 'uqr';
import { Drawing } from '@/platform/drawing';

/** The dark squares of each row, joined to bars. */
function draw(text: string) {
  const { data, size } = encode(text, { ecc: 'M', border: 0 });
  const bars = data.flatMap((row, y) =>
    row.flatMap((isDark, x) => {
      if (!isDark || row[x - 1]) return [];
      const end = row.indexOf(false, x);
      const length = (end < 0 ? size : end) - x;
      return `M${x} ${y}h${length}v1h-${length}z`;
    }),
  );
  return { d: bars.join(''), size };
}

type Props = { text: string; size: number; label: string };

/** Black on nothing: readers need a light background that reaches beyond its edge. */
export function QRCode({ text, size, label }: Props) {
  const code = useMemo(() => draw(text), [text]);
  return (
    <Drawing
      isPixelArt
      label={label}
      size={[code.size, code.size]}
      width={size}
      height={size}
      lines={[{ d: code.d, fill: '#000' }]}
    />
  );
}
