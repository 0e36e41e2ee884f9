import type { Page } from 'playwright-core';
import { takeCode } from './appCode';

/** For stories about many calls at once. */
const load = takeCode(`
  export { ajaxRequest } from '@/api/requests';
  export { axiosAuthenticatedBaseQuery } from '@/api/axiosAuthenticatedBaseQuery';`);

/**
 * Starts server access in a page on whose device somebody is signed in. The returned function makes
 * that many calls at once, plain ones and queries, and tells how each ended.
 */
export async function startServerAccess(page: Page) {
  await load(page);
  const makeCalls = async ({ url, count }: { url: string; count: number }): Promise<string[]> => {
    // biome-ignore lint/suspicious/noExplicitAny: the bundle's global
    const { ajaxRequest, axiosAuthenticatedBaseQuery } = (globalThis as any).appCode;
    const query = axiosAuthenticatedBaseQuery();
    const call = async (index: number) => {
      const params = { index }; // a browser makes calls to one address one after the other
      if (index % 2) return ajaxRequest({ method: 'get', url, data: { params } });
      const { data, error } = await query({ url, method: 'GET', params });
      if (error) throw error.originalError;
      return { data };
    };
    const name = ({ data }: { data: { firstName: string } }) => data.firstName;
    return Promise.all(Array.from({ length: count }, (_, index) => call(index).then(name, String)));
  };
  return (url: string, count: number) => page.evaluate(makeCalls, { url, count });
}
