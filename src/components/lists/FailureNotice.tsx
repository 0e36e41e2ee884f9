import { failureText } from '@/api/failures';
import type { GlyphName } from '@/assets/icons/glyphs';
import { Notice } from '@/components/lists/Notice';

type Props = { failure: unknown; icon?: GlyphName; hasPicture?: boolean; isCentred?: boolean };

/** In place of a list that could not be had. */
export const FailureNotice = ({ failure, ...look }: Props) => (
  <Notice {...look} title={failureText(failure)} />
);
