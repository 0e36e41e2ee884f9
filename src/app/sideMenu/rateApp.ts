import { Platform } from 'react-native';
import { AppConfig } from '@/foundation/configuration/appConfig';
import { onError } from '@/foundation/errors/onError';
import { links } from '@/platform/links';

const { storeId, appStoreWeb, playStoreWeb } = AppConfig;

/** Opens the page of the store where people say how they like the app. */
export const rateApp = () =>
  links
    .open(
      Platform.select({
        ios: `${appStoreWeb}/app/viewContentsUserReviews?id=${storeId}`,
        android: `market://details?id=${storeId}`,
        default: `${playStoreWeb}/store/apps/details?id=${storeId}`,
      }),
    )
    .catch((error) => onError({ error }));
