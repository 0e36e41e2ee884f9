// Lets the app start in a hall without a connection: keeps the page and all files it is made of.
const CACHE = 'app';
const PAGE = '/';
const LIST = '/app-files.json';
/** Lies here when the next start is to bring the newest version (`src/platform/update`). */
const UPDATE = '/update';

/** Milliseconds that a start gives the network before it takes the page kept here. */
const PATIENCE = 300;
const PATIENCE_FOR_UPDATE = 30_000;

/** Keeps the page that the network gave, once every file that it may ask for is here. */
async function keep(page) {
  if (!page.ok) throw new Error(`The page was answered with ${page.status}`);
  const cache = await caches.open(CACHE);
  const kept = await cache.match(PAGE);
  if (kept && (await kept.text()) === (await page.clone().text())) return;

  const before = (await (await cache.match(LIST))?.json()) ?? [];
  const files = await (await fetch(LIST, { cache: 'no-store' })).json();
  const news = files.filter((file) => !before.includes(file));
  await cache.addAll(news.map((file) => new Request(file, { priority: 'low' }))); // people wait for others
  await cache.put(LIST, new Response(JSON.stringify(files)));
  await cache.put(PAGE, page);

  // The files of the page before this one may still be asked for; older ones are not.
  const needed = new Set([PAGE, LIST, ...files, ...before]);
  for (const request of await cache.keys()) {
    if (!needed.has(new URL(request.url).pathname)) await cache.delete(request);
  }
}

async function openPage(event) {
  const fresh = fetch(PAGE, { cache: 'no-store' });
  event.waitUntil(fresh.then((page) => keep(page.clone())).catch(() => {}));
  const cache = await caches.open(CACHE);
  const [kept, isUpdate] = await Promise.all([cache.match(PAGE), cache.delete(UPDATE)]);
  if (!kept) return fresh;
  const patience = isUpdate ? PATIENCE_FOR_UPDATE : PATIENCE;
  const late = new Promise((resolve) => setTimeout(resolve, patience, kept));
  return Promise.race([fresh.then((page) => (page.ok ? page : kept)).catch(() => kept), late]);
}

self.addEventListener('install', (event) => {
  self.skipWaiting();
  event.waitUntil(fetch(PAGE, { cache: 'no-store' }).then(keep));
});

self.addEventListener('activate', (event) => event.waitUntil(self.clients.claim()));

self.addEventListener('fetch', (event) => {
  const { request } = event;
  const { origin, pathname } = new URL(request.url);
  if (request.method !== 'GET' || origin !== self.location.origin) return;
  if (/^\/(api|_test|pictures)\//.test(pathname)) return;
  if (request.mode === 'navigate') {
    // Only the app's own address: the platform has pages of its own.
    if (pathname === PAGE) event.respondWith(openPage(event));
    return;
  }
  event.respondWith(
    caches.match(request, { ignoreSearch: true }).then((kept) => kept ?? fetch(request)),
  );
});
