/** 'denied': the device can still be asked. 'blocked': only its settings change that. */
export type PushPermission = 'granted' | 'denied' | 'blocked' | 'unavailable';

/** What a push carries. Whoever reads it trusts no field. */
export type PushData = Record<string, unknown>;

export type PushListener = {
  /** A push that came while the app is open. */
  onReceived(data: PushData): void;
  /** Somebody pressed its notification; the one that launched the app is told once. */
  onTapped(data: PushData): void;
};

export type PushSettings = {
  /** Without it, a phone gets no pushes. */
  hasFirebase: boolean;
  /** Address of the local platform, which sends the pushes of a browser; else empty. */
  localPlatform: string;
  /** What Android calls the pushes in the app's settings. */
  channelName: string;
};

export type Push = {
  /** The device has a switch for the app's notifications, to which the app can lead. */
  hasDeviceSwitch: boolean;
  getPermission(): Promise<PushPermission>;
  /** Asks the person. */
  requestPermission(): Promise<PushPermission>;
  /** By which the server reaches this device. */
  getToken(): Promise<string>;
  /** iPhones have one of Apple's, too. */
  getAppleToken?(): Promise<string | null>;
  /** Returns the way to stop. `personId`: whose pushes a browser gets. */
  listen(personId: number, listener: PushListener): () => void;
};

export type CreatePush = (settings: PushSettings) => Push;
