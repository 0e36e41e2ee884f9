/*
 * Opens the app's page in the store that fits the platform, either to update or to rate. iosPage
 * only matters on iOS; the web falls to the default address. A rejected promise goes to report
 * instead of to the caller.
 */
import { Platform } from 'react-native';
import { AppConfig } from '@/foundation/configuration/appConfig';
import { onError } from '@/foundation/errors/onError';
import { links } from '@/platform/links';
import { update } from '@/platform/update';

const { storeId, appStoreWeb, playStoreWeb } = AppConfig;

const storePage = (iosPage: string) =>
  Platform.select({
    ios: `${appStoreWeb}/app/${iosPage}?id=${storeId}`,
    android: `market://details?id=${storeId}`,
    default: `${playStoreWeb}/store/apps/details?id=${storeId}`,
  });

const report = (error: unknown) => onError({ error });

/** Gives people the latest version. */
export const openUpdate = () => update(storePage('apple-store/')).catch(report);

/** Where people say how they like the app. */
export const rateApp = () => links.open(storePage('viewContentsUserReviews')).catch(report);
