import { restartNewest } from '@/platform/update/index.web';

// What `import()` becomes in a browser (`metro.config.js`). The bundler puts the code that several
// late parts of the app share into one file, for the page to load at its start. Here the first late
// part fetches it along: `scripts/steps.mjs` leaves its address in the page.

type Require = { importAll: (id: number) => unknown };

declare global {
  interface Window {
    /** The bundler's own: runs a file of the build, once. */
    __loadBundleAsync(address: string): Promise<void>;
  }
}

const sharedCode = () =>
  document.querySelector<HTMLMetaElement>('meta[name="shared-code"]')?.content;

/** Somebody waits for it. Browsers would let all pictures go before a script that comes late. */
function hurry(file: string) {
  if (document.querySelector(`link[href="${file}"]`)) return;
  const hint = document.createElement('link');
  Object.assign(hint, { rel: 'preload', as: 'script', fetchPriority: 'high', href: file });
  document.head.append(hint);
}

function load(file: string) {
  hurry(file);
  return window.__loadBundleAsync(file);
}

/** Whether the server has a newer build, and so may lack files of this one. */
async function isOutdated() {
  // Not "/": the service worker would give the page that it keeps.
  const answer = await fetch('/index.html', { cache: 'no-store' });
  const page = await answer.text();
  const scripts = [...document.querySelectorAll('script[defer]')];
  return answer.ok && !scripts.every((script) => page.includes(script.getAttribute('src') ?? ''));
}

async function loadLate(id: number, files?: Record<number, string>) {
  try {
    await Promise.all([sharedCode(), files?.[id]].map((file) => file && load(file)));
    return (require as unknown as Require).importAll(id);
  } catch (failure) {
    // What is typed and where the person is outlasts it.
    if (await isOutdated().catch(() => false)) await restartNewest();
    throw failure;
  }
}

module.exports = loadLate;
