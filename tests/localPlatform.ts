import type { InternalAxiosRequestConfig } from 'axios';
import {
  eventsInstance,
  instance,
  loginInstance,
  nonAuthenticatedInstance,
  updateServerInstances,
  verificationInstance,
} from '@/api/clients';
import { AppConfig } from '@/foundation/configuration/appConfig';
import { testPlatform } from '../server/testClient';

const clients = [
  instance,
  verificationInstance,
  eventsInstance,
  nonAuthenticatedInstance,
  loginInstance,
];
const { getAdapter } = jest.requireActual('axios/dist/node/axios.cjs');

/** Node has no XMLHttpRequest. Its own client stands in, and calls a lost connection the same. */
async function adapter(config: InternalAxiosRequestConfig) {
  try {
    return await getAdapter('http')({ ...config, proxy: false });
  } catch (failure) {
    const { response, code } = failure as { response?: unknown; code?: string };
    if (!response && code !== 'ECONNABORTED') (failure as Error).message = 'Network Error';
    throw failure;
  }
}

/** Runs the local platform for the tests of a file. The app's calls go there, over the network. */
export function localPlatform() {
  const platform = testPlatform();
  beforeAll(() => {
    const host = `localhost:${platform.port}`;
    updateServerInstances({ serverName: host, eventsUrl: host, accounts: host });
    AppConfig.chat.url = platform.address;
    AppConfig.cloudinary.host = platform.address;
    for (const { defaults } of clients) defaults.adapter = adapter;
  });
  return platform;
}
