import { Platform } from 'react-native';
import { AppConfig } from '@/foundation/configuration/appConfig';
import { onError } from '@/foundation/errors/onError';
import { links } from '@/platform/links';

const { storeId, appStoreWeb, playStoreWeb } = AppConfig;

const openStorePage = (iosPage: string) =>
  links
    .open(
      Platform.select({
        ios: `${appStoreWeb}/app/${iosPage}?id=${storeId}`,
        android: `market://details?id=${storeId}`,
        default: `${playStoreWeb}/store/apps/details?id=${storeId}`,
      }),
    )
    .catch((error) => onError({ error }));

/** Where people get the latest version. */
export const openUpdate = () => openStorePage('apple-store/');

/** Where people say how they like the app. */
export const rateApp = () => openStorePage('viewContentsUserReviews');
