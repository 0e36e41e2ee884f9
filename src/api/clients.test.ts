/*
 * Checks that hosts stored under "config" replace the built-in base URLs of the axios clients in
 * development mode. The order matters: the hosts are stored first, then loading the clients module
 * starts reading them, and only after that read are the addresses compared.
 */
import { plainStore } from '@/foundation/storage/plainStore';

jest.mock('@/foundation/configuration/appConfig', () => ({
  ...jest.requireActual('@/foundation/configuration/appConfig'),
  DEVELOPMENT_MODE: true,
}));
jest.mock('@/api/addLogger', () => ({ addLogger: jest.fn() }));

test("a developer's stored hosts take the place of the built-in ones", async () => {
  const hosts = {
    serverName: 'api.staging.example',
    accounts: 'accounts.staging.example',
    eventsUrl: 'localhost:9000',
    timelineUrl: 'timeline.staging.example',
  };
  await plainStore.setItem('config', JSON.stringify(hosts));
  // Required here and not imported above, because loading the module starts the read; an import
  // would run before setItem.
  const clients = require('@/api/clients') as typeof import('@/api/clients');
  const { loggerInstance } = require('@/foundation/logging/clientLog');
  const { AppConfig } = require('@/foundation/configuration/appConfig');
  const { baseUrl } = AppConfig;
  // Nobody awaits takeStoredHosts, so this turn of the event loop lets its promises settle first.
  await new Promise(setImmediate);

  const api = 'https://api.staging.example';
  expect(clients.instance.defaults.baseURL).toBe(api);
  expect(clients.nonAuthenticatedInstance.defaults.baseURL).toBe(api);
  expect(clients.verificationInstance.defaults.baseURL).toBe(`${api}/api/v2/userProfile`);
  expect(clients.loginInstance.defaults.baseURL).toBe(`${api}/api/v2/userProfile`);
  expect(clients.eventsInstance.defaults.baseURL).toBe('http://localhost:9000');
  expect(loggerInstance.defaults.baseURL).toBe('https://accounts.staging.example');
  expect(AppConfig).toMatchObject({
    baseUrl, // uploads keep the built-in host
    serverName: 'api.staging.example',
    timelineUrl: 'https://timeline.staging.example',
  });
});
