import { readFileSync } from 'node:fs';
import path from 'node:path';
import { build } from 'esbuild';
import type { Page } from 'playwright-core';

const root = path.join(import.meta.dirname, '..', '..');

/** The app's own page opens its database before any other code runs. */
function openDatabase() {
  const page = readFileSync(path.join(root, 'public/index.html'), 'utf8');
  const scripts = page.matchAll(/<script>(.*?)<\/script>/gs);
  return Array.from(scripts, ([, script]) => script).find((script) => /indexedDB/.test(script));
}

/** The app's server access by itself, for stories about many calls at once. */
async function bundle() {
  const { outputFiles } = await build({
    stdin: {
      contents: `
        export { ajaxRequest } from '@/api/requests';
        export { axiosAuthenticatedBaseQuery } from '@/api/axiosAuthenticatedBaseQuery';`,
      resolveDir: root,
    },
    bundle: true,
    write: false,
    globalName: 'serverAccess',
    alias: { 'react-native': 'react-native-web' },
    resolveExtensions: ['.web.tsx', '.web.ts', '.tsx', '.ts', '.js'],
    loader: { '.woff2': 'dataurl' },
    define: { __DEV__: 'false', 'process.env.NODE_ENV': '"production"', global: 'globalThis' },
  });
  return outputFiles[0].text;
}

/**
 * Starts server access in a page on whose device somebody is signed in. The returned function makes
 * that many calls at once, plain ones and queries, and tells how each ended.
 */
export async function startServerAccess(page: Page) {
  await page.addScriptTag({ content: openDatabase() });
  await page.addScriptTag({ content: await bundle() });
  const makeCalls = async ({ url, count }: { url: string; count: number }): Promise<string[]> => {
    // biome-ignore lint/suspicious/noExplicitAny: the bundle's global
    const { ajaxRequest, axiosAuthenticatedBaseQuery } = (globalThis as any).serverAccess;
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
