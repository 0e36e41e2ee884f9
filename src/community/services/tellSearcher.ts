import { isConnectionFailure } from '@/foundation/errors/connectionFailure';
import { errors } from '@/foundation/texts';
import { showToast } from '@/foundation/toast';

/** Who looks for a text hears of a lost connection: the list still shows whom it showed before. */
export async function tellSearcher<Answer>(text: string, search: Promise<Answer>): Promise<Answer> {
  try {
    return await search;
  } catch (error) {
    if (text && isConnectionFailure(error)) showToast(errors.noConnection);
    throw error;
  }
}
