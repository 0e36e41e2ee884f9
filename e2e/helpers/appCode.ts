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

/** Some of the app's code by itself. The returned function loads it into a page, as the global `appCode`. */
export function takeCode(exports: string) {
  const bundle = build({
    stdin: { contents: exports, resolveDir: root },
    bundle: true,
    write: false,
    globalName: 'appCode',
    alias: { 'react-native': 'react-native-web' },
    resolveExtensions: ['.web.tsx', '.web.ts', '.tsx', '.ts', '.js'],
    loader: { '.woff2': 'dataurl' },
    define: { __DEV__: 'false', 'process.env.NODE_ENV': '"production"', global: 'globalThis' },
  });
  return async (page: Page) => {
    const { outputFiles } = await bundle;
    await page.addScriptTag({ content: openDatabase() });
    await page.addScriptTag({ content: outputFiles[0].text });
  };
}
