import type { ComponentType } from 'react';

export const CastState = {
  NO_DEVICES_AVAILABLE: 'noDevicesAvailable',
  NOT_CONNECTED: 'notConnected',
  CONNECTING: 'connecting',
  CONNECTED: 'connected',
} as const;
export type CastState = (typeof CastState)[keyof typeof CastState];

export type CastDevice = { friendlyName: string };

/** A video as the device in the room is told of it. */
export type CastMedia = {
  contentUrl: string;
  contentType: string;
  metadata: {
    type: 'tvShow';
    seriesTitle?: string;
    title?: string;
    /** "2024-05-02T09:30:00Z" */
    broadcastDate?: string;
    images?: { url: string }[];
  };
  /** Comes back with the media's status. */
  customData: object;
};

export type CastMediaStatus = {
  playerState?: string | null;
  /** Seconds, as of the last change. */
  streamPosition: number;
  volume: number;
  mediaInfo?: { streamDuration?: number; customData?: object } | null;
};

/** What a connected device plays. */
export type CastClient = {
  getMediaStatus(): Promise<CastMediaStatus | null>;
  loadMedia(request: { mediaInfo: CastMedia }): Promise<void>;
};

/** All of it is missing in a browser, and on a phone that can't cast. */
export type CastConnection = {
  /** Missing until the phone has looked around. */
  state?: CastState;
  /** These two belong to the device that is connected. */
  device?: CastDevice;
  client?: CastClient;
  /** Missing while the device plays nothing. */
  mediaStatus?: CastMediaStatus;
};

export type CastSessionEvent = 'started' | 'startFailed' | 'ended';

/** Sends videos to a device in the room. The library behind it is loaded at the first use. */
export type Cast = {
  /** Follows the connection for as long as the component is shown. */
  useConnection(): CastConnection;
  /** The platform's own button, which draws itself from the connection's state. Nothing in a browser. */
  Button: ComponentType<{ size: number; color: string }>;
  /** Only where that button hides while no device is connected: then the app shows one of its own. */
  chooseDevice?: () => void;
  /** The platform's full-screen remote control. */
  showExpandedController(): void;
  /** Tells of sessions until the returned function is called. */
  onSession(listener: (event: CastSessionEvent, error?: string) => void): () => void;
};
