import { once } from 'node:events';
import { existsSync } from 'node:fs';
import type { Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import path from 'node:path';
import { createAdaptorServer } from '@hono/node-server';
import { createApp } from './app';
import { serveChatSocket } from './http/chatSocket';
import { createPlatform, hangUp, type Platform, type Scenario } from './platform';

export type PlatformOptions = {
  /** 0 takes any free port. */
  port?: number;
  /** Folder of the built browser app, served beside the API. */
  app?: string;
  /** Size of the world; 10 is a very large event. */
  scale?: number;
  scenario?: Scenario;
};

export type RunningPlatform = {
  address: string;
  port: number;
  /** All that it knows, the app's log among it: nothing that should be served. */
  platform: Platform;
  close(): Promise<void>;
};

/** Listens on this machine only. Fails when the port is taken or the app's folder has no app. */
export async function startPlatform(options: PlatformOptions = {}): Promise<RunningPlatform> {
  const { port: wantedPort = 0, app: appFolder, scale = 1, scenario } = options;
  if (appFolder !== undefined && !existsSync(path.join(appFolder, 'index.html'))) {
    throw new Error(`There is no built app in "${appFolder}".`);
  }

  // The world holds its own address, which is known once the port is.
  let app: ReturnType<typeof createApp>;
  const server = createAdaptorServer({ fetch: (request, env) => app.fetch(request, env) });
  // None is closed for its silence: a call that just takes it up again would fail.
  (server as Server).keepAliveTimeout = 0;
  server.listen(wantedPort, '127.0.0.1');
  await once(server, 'listening');
  const { port } = server.address() as AddressInfo;
  const address = `http://localhost:${port}`;
  let platform: Platform | undefined;
  const close = async () => {
    if (platform) hangUp(platform);
    server.close();
    if ('closeAllConnections' in server) server.closeAllConnections();
    await once(server, 'close');
  };
  try {
    platform = createPlatform({ address, scale, scenario });
    app = createApp(platform, appFolder);
    serveChatSocket(server as Server, platform);
    return { address, port, platform, close };
  } catch (error) {
    await close();
    throw error;
  }
}
