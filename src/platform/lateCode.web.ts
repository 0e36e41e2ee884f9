// What `import()` becomes in a browser (`metro.config.js`). The bundler puts the code that several
// late parts of the app share into one file, for the page to load at its start. Here the first late
// part fetches it along: `scripts/steps.mjs` leaves its address in the page.

type Require = { importAll: (id: number) => unknown };
type LoadFile = (address: string) => Promise<void>;

const sharedCode = () =>
  document.querySelector<HTMLMetaElement>('meta[name="shared-code"]')?.content;

async function loadLate(id: number, files?: Record<number, string>) {
  const { __loadBundleAsync: load } = globalThis as unknown as { __loadBundleAsync: LoadFile };
  await Promise.all([sharedCode(), files?.[id]].map((file) => file && load(file)));
  return (require as unknown as Require).importAll(id);
}

module.exports = loadLate;
