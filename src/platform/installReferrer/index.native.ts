import { Platform } from 'react-native';
import { PlayInstallReferrer } from 'react-native-play-install-referrer';

/** From where the Play store was opened when the app was installed. Nothing on other systems. */
export async function getInstallReferrer(): Promise<string | null> {
  if (Platform.OS !== 'android') return null;
  return new Promise((resolve, reject) =>
    PlayInstallReferrer.getInstallReferrerInfo((info, error) =>
      error ? reject(new Error(error.message)) : resolve(info?.installReferrer ?? null),
    ),
  );
}
