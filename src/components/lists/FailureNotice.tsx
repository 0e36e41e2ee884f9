import { causeOf } from '@/api/failures';
import type { GlyphName } from '@/assets/icons/glyphs';
import { Notice } from '@/components/lists/Notice';
import { isConnectionFailure } from '@/foundation/errors/connectionFailure';
import { errors } from '@/foundation/texts';

type Props = { failure: unknown; icon?: GlyphName; hasPicture?: boolean; isCentred?: boolean };

/** In place of a list that could not be had. */
export const FailureNotice = ({ failure, ...look }: Props) => (
  <Notice
    {...look}
    title={isConnectionFailure(causeOf(failure)) ? errors.noConnection : errors.generalError}
  />
);
