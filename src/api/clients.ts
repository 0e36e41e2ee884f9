import axios from 'axios';
import { addLogger } from '@/api/addLogger';
import { endWithPerson } from '@/api/endWithPerson';
import { AppConfig, addressOf, DEVELOPMENT_MODE } from '@/foundation/configuration/appConfig';
import { CHOSEN_HOSTS, type ServerHosts } from '@/foundation/configuration/serverHosts';
import { WhiteLabelConfig } from '@/foundation/configuration/whiteLabelConfig';
import { loggerInstance } from '@/foundation/logging/clientLog';
import { asyncStorageSafeGet } from '@/foundation/storage/safeStorage';

const USER_PROFILE = '/api/v2/userProfile';
const JSON_BODY = { 'Content-Type': 'application/json' };
export const bearer = (token: string) => `Bearer ${token}`;

/** Calls of a person in an event group. */
export const instance = axios.create({
  baseURL: AppConfig.baseUrl,
  timeout: 30000,
  headers: { ...JSON_BODY, description: '' },
});

/** Calls of an e-mail address that is confirmed on this device. */
export const verificationInstance = axios.create({
  baseURL: AppConfig.baseUrl + USER_PROFILE,
  timeout: 10000,
  headers: JSON_BODY,
});

/** The events service knows the app by a token of its own until the person has one. */
export const eventsInstance = axios.create({
  baseURL: AppConfig.eventsUrl,
  timeout: 30000,
  headers: { ...JSON_BODY, Authorization: bearer(AppConfig.eventsServiceToken) },
});

export const nonAuthenticatedInstance = axios.create({
  baseURL: AppConfig.baseUrl,
  timeout: 30000,
  headers: JSON_BODY,
});

/** Sign-in calls, made in the name of the app itself. */
export const loginInstance = axios.create({
  baseURL: AppConfig.baseUrl + USER_PROFILE,
  timeout: 10000,
  auth: { username: WhiteLabelConfig.clientId, password: WhiteLabelConfig.clientSecret },
});

// Sign-in calls lead from one person to the next.
const ofOnePerson = [instance, verificationInstance, eventsInstance, nonAuthenticatedInstance];
for (const client of ofOnePerson) endWithPerson(client);
for (const client of [...ofOnePerson, loginInstance]) addLogger(client);

// Bearers live in memory only: after a start, the first call takes up the stored login.

export function updateConnectionInstance(accessToken: string) {
  for (const { defaults } of [instance, eventsInstance]) {
    defaults.headers.Authorization = bearer(accessToken);
  }
}

export function updateVerificationConnectionInstance(accessToken: string) {
  verificationInstance.defaults.headers.Authorization = bearer(accessToken);
}

/** Whoever signed out is not to be known to later calls. */
export function forgetBearers() {
  delete instance.defaults.headers.Authorization;
  delete verificationInstance.defaults.headers.Authorization;
  eventsInstance.defaults.headers.Authorization = bearer(AppConfig.eventsServiceToken);
}

export function updateServerInstances({
  serverName = AppConfig.serverName,
  accounts,
  eventsUrl,
}: Partial<ServerHosts>) {
  const api = addressOf(serverName);
  for (const { defaults } of [instance, nonAuthenticatedInstance]) defaults.baseURL = api;
  for (const { defaults } of [verificationInstance, loginInstance]) {
    defaults.baseURL = api + USER_PROFILE;
  }
  if (eventsUrl) eventsInstance.defaults.baseURL = addressOf(eventsUrl);
  if (accounts) loggerInstance.defaults.baseURL = addressOf(accounts);
}

export function updateConfig({
  serverName,
  accounts,
  eventsUrl,
  timelineUrl,
}: Partial<ServerHosts>) {
  if (serverName) AppConfig.serverName = serverName;
  if (accounts) AppConfig.accounts = addressOf(accounts);
  if (eventsUrl) AppConfig.eventsUrl = addressOf(eventsUrl);
  if (timelineUrl) AppConfig.timelineUrl = addressOf(timelineUrl);
}

async function takeStoredHosts() {
  const hosts = (await asyncStorageSafeGet(CHOSEN_HOSTS)) as Partial<ServerHosts> | null;
  if (!hosts) return;
  updateServerInstances(hosts);
  updateConfig(hosts);
}

if (DEVELOPMENT_MODE) takeStoredHosts();
