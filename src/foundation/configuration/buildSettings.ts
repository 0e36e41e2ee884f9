import settings from 'build-settings';

/** One organiser's own app. The general app has none of this. */
export type WhiteLabelData = {
  isWL?: boolean;
  WLConfigId?: string;
  senderId?: string;
  env?: string;
  /** The organiser's group settings, as the platform exports them. */
  eventGroupConfigAsString?: string;
};

export type BuildSettings = {
  app: {
    name: string;
    version: string;
    iosStoreId: string;
    androidPackageName: string;
    /** The files with which Firebase knows the app. Without them its services are off. */
    googleServices?: { ios: string; android: string };
    /** Never set for an app that people get. */
    developmentMode?: boolean;
  };
  whiteLabel?: WhiteLabelData;
  environment: typeof settings.environment;
};

/** The file of `builds/` that this app was built with. */
export const buildSettings: BuildSettings = settings;
